/*
 * Asks the server for recommended apps once a locale is known, and again when it changes; the
 * answer is read from the shared recommendedSections value, not from the call, and turned into
 * rows.
 */
import { useEffect } from 'react';
import type { SearchRow } from '@/kernel/apps/search-row';
import {
  appOfItem,
  pageOfItem,
  type RecommendationItem,
} from '@/kernel/bff/recommendations/recommendation-item';
import {
  getSectionRecommendations,
  recommendedSections,
} from '@/kernel/bff/recommendations/recommendations';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { textOf, withoutNone } from '@/kernel/net/fields';
import { useValue } from '@/kernel/signals/use-value';

const SECTION = 'home_apps';
const LIMIT = 8;

/** What the server recommends; none while it has said nothing. */
export function useRecommendedApps(): readonly SearchRow[] {
  const locale = useLocale();
  const items = useValue(recommendedSections.of(SECTION)) ?? [];
  useEffect(() => {
    if (locale) void getSectionRecommendations(SECTION, { limit: LIMIT });
  }, [locale]);
  // An item without an id or a title gives null, which becomes an empty array and so drops out.
  return items.flatMap((item) => rowOfPick(item) ?? []);
}

/**
 * The prefix turns id 'x1' into 'rec:x1', while appId stays 'x1' unless the item names an app of
 * its own.
 */
function rowOfPick(item: RecommendationItem): SearchRow | null {
  const id = textOf(item, 'id');
  const title = textOf(item, 'title');
  if (!id || !title) return null;
  return {
    id: `rec:${id}`,
    title,
    subtitle: textOf(item, ['subtitle', 'detail']) ?? '',
    appId: appOfItem(item) ?? id,
    bucket: 'favorite',
    starred: false,
    ...withoutNone({ cdnUrl: pageOfItem(item) }),
  };
}
