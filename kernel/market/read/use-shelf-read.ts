import { useEffect, useEffectEvent, useState } from 'react';
import { catalogApps, loadApps } from '@/kernel/apps/catalog/catalog-lists';
import { recentOpens } from '@/kernel/apps/recent-opens';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { useAppChannel, useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useRereadOnReturn } from '@/kernel/signals/return-hooks';
import { useValue } from '@/kernel/signals/use-value';
import type { MarketScope } from '@/kernel/surfaces/links/market-links';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { appMatcher } from './match-query';
import { recentRows } from './recent-rows';
import { inOwnWords, withStarters } from './with-starters';

/** How the last read that has ended went. */
interface Answer {
  /** The list that it read, whatever was searched for in it. */
  list: string;
  term: string;
  /** The `count` of the wish to read anew that this answer fulfills. */
  count: number;
  failed: boolean;
}

interface MarketShelfRead {
  /** Null while there is nothing to show. */
  live: readonly CatalogApp[] | null;
  /** The search that `live` answers; null while it answers none. */
  answered: string | null;
  /** Counts the times that everything was read anew. */
  readEpoch: number;
  /** The apps for another search are on their way. */
  refining: boolean;
  refreshing: boolean;
  /** The last read failed, and nothing is known. */
  unread: boolean;
  onRefresh: () => void;
  reload: () => void;
}

/** The apps of a scope that answer a search. The catalog holds them, so each star that is given anywhere shows here. */
export function useMarketShelfRead(scope: MarketScope, search: string): MarketShelfRead {
  const account = useSessionIdentityKey();
  const locale = useLocale();
  /** Wishes to have everything read anew, whatever is known. */
  const [anew, setAnew] = useState({ count: 0, readEpoch: 0, byHand: false });
  const [answer, setAnswer] = useState<Answer | null>(null);
  const run = useLatestRun();

  const { count, readEpoch } = anew;
  const list = [locale, scope, account, readEpoch].join('|');
  const isWaiting = count > (answer?.count ?? 0);
  const readNow = useEffectEvent(() => {
    void run(
      async () => {
        // A server may only find apps that hold all words together. The others are searched for here.
        const all = scope === 'featured' && search ? loadApps(scope, '', false) : null;
        const hits = await loadApps(scope, search, isWaiting);
        await all;
        return hits;
      },
      (result) => {
        // A guest has no list of their own, which is no failure.
        const failed = !result.ok && result.failure.reason !== 'signed-out';
        setAnswer({ list, term: search, count, failed });
      },
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them asks for another answer.
  useEffect(() => readNow(), [list, search, count]);
  useRereadOnReturn(() => setAnew({ count: count + 1, readEpoch, byHand: false }));
  useStarsOfAccount(account);

  const isAnswered = answer?.list === list;
  const failed = isAnswered && answer.failed;
  // Until the apps for a new search are there, those for the last one stay.
  const term = isAnswered ? answer.term : search;
  const apps = useShelfApps(scope, term);
  const isAtHand = scope === 'featured' && search === '';
  const isUnknown = apps === null || (failed && term !== '' && apps.length === 0);
  const refreshing = anew.byHand && isWaiting;
  // A guest has no list of their own, and nothing else stands in the way of an answer.
  const nothing = isAnswered && !failed ? NO_APPS : null;
  return {
    live: isAnswered || isAtHand ? (isUnknown ? nothing : apps) : null,
    answered: isAnswered && !failed ? term : null,
    readEpoch,
    refining: isAnswered && term !== search,
    refreshing,
    unread: failed && isUnknown,
    onRefresh() {
      if (!refreshing) setAnew({ count: count + 1, readEpoch, byHand: true });
    },
    reload: () => setAnew({ count: count + 1, readEpoch: readEpoch + 1, byHand: false }),
  };
}

/** What the catalog knows of a shelf, and what stands in for it; null for nothing. */
function useShelfApps(scope: MarketScope, term: string): readonly CatalogApp[] | null {
  const copy = useTexts(MARKET_TEXTS);
  const locale = useLocale();
  const stampOf = useDayStamps(locale);
  const isDev = useAppChannel() === 'dev';
  const known = useValue(catalogApps('featured'));
  const listed = useValue(catalogApps(scope, term));
  const opens = useValue(recentOpens);

  // Below all hooks, or it would be worked out again with each letter that is typed.
  const starters = getStarterApps(locale);
  const featured = withStarters(known ?? NO_APPS, starters, copy);
  if (scope === 'featured' && !term) return featured;
  const atHand = scope === 'featured' ? featured : starters;
  const all =
    scope === 'featured' || isDev
      ? withStarters(listed ?? NO_APPS, atHand, copy)
      : listed && inOwnWords(listed, starters, copy);
  const found = all?.filter(appMatcher(term)) ?? null;
  if (found?.length || scope !== 'recent' || !opens?.length) return found;
  return recentRows(opens, {
    copy,
    known: featured,
    term,
    stampOf: (time) => stampOf(time, ''),
  });
}

/** Apps that come with this one are in no list but that of the starred ones. */
function useStarsOfAccount(account: string): void {
  const signedIn = useSession().kind === 'signed-in';
  useEffect(() => {
    if (signedIn && account) void loadApps('favorites', '', false);
  }, [signedIn, account]);
}

const NO_APPS: readonly CatalogApp[] = [];
