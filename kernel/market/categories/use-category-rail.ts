import { useEffect, useState } from 'react';
import { fetchMarketCategories, type MarketCategory } from '@/kernel/bff/catalog/market-categories';
import { useAppChannel } from '@/kernel/hooks';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { shownCategories } from './known-categories';

interface CategoryRail {
  /** Null until the server has told its own: others would change under the finger. */
  options: readonly MarketCategory[] | null;
  /** The id of the one that the search is about; empty for none. */
  selected: string;
  pick: (id: string) => void;
}

/** Categories are ready searches. Those that come with the app stand in where the server tells none. */
export function useMarketCategoryRail(
  search: string,
  onSearch: (term: string) => void,
): CategoryRail {
  const labels = useTexts(MARKET_TEXTS).categories;
  const locale = useLocale();
  const isDev = useAppChannel() === 'dev';
  const [told, setTold] = useState<readonly MarketCategory[] | null | undefined>();
  const run = useLatestRun();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the server words its categories in the user's language.
  useEffect(() => void run(fetchMarketCategories, setTold), [run, locale]);

  const options = told === undefined ? null : shownCategories(told, labels, locale, isDev);
  const chosen = options?.find(({ q }) => q === search) ?? (search ? null : options?.[0]);
  return {
    options,
    selected: chosen?.id ?? '',
    pick(id) {
      const picked = options?.find((option) => option.id === id);
      if (picked) onSearch(picked.q);
    },
  };
}
