/*
 * Puts together the head of Home from stored rows, built-in texts and what the reader has hidden.
 * Loading and showing are apart: `loadHomeRows` is started here but its result is not used, and
 * rows reach the hook only through `homeRows`. Hidden rows are taken out before the overlays
 * choose titles and a spotlight.
 */
import { useEffect, useState } from 'react';
import { homeSuggest } from '@/kernel/engine/prompts';
import { compactFeed } from '@/kernel/explore/feed-rows';
import { useHiddenDiscoverIds } from '@/kernel/explore/kept/use-hidden-ids';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { textOf } from '@/kernel/net/fields';
import { isSignedIn } from '@/kernel/session/session-settle';
import { useValue } from '@/kernel/signals/use-value';
import { useRefresh } from '@/kernel/ui/state/use-refresh';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { homeRows, loadHomeRows } from './kept-rows';
import { railInLanguage } from './rail-overlay';
import { overlayHomeSpotlight } from './spotlight-pick';
import { overlayHomeSuggest } from './suggest-titles';

/** What the head of Home shows, and its pull to refresh. */
export function useHomeSurfaceLive() {
  const home = useTexts(HOME_TEXTS);
  const locale = useLocale();
  const account = useSessionIdentityKey();
  const { rail, hero, feed, apps } = useValue(homeRows);
  const hidden = useHiddenDiscoverIds();
  // A row goes when its id or its author is hidden, so hiding an author removes all of that
  // author's rows. While there is no hidden set, every row stays.
  const isWanted = (row: object) =>
    !['id', 'author'].some((key) => hidden?.has(textOf(row, key) ?? ''));
  const news = (compactFeed(feed) ?? []).filter(isWanted);
  const [reloadKey, setReloadKey] = useState(0);
  const { refreshing, refresh } = useRefresh(() => {
    // Raised before the reads, so whatever depends on the key need not wait for them.
    setReloadKey((key) => key + 1);
    // The wallet is reread only for an account. With `allSettled`, one failed read neither rejects
    // the refresh nor ends it before the other is done.
    const reads = [loadHomeRows()];
    if (isSignedIn()) reads.push(walletStore.reread());
    return Promise.allSettled(reads);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other apps, and another language other words.
  useEffect(() => void loadHomeRows(), [locale, account]);

  const { spotlightTitle: title, spotlightBody: body, spotlightBadge: badge } = home;
  // `hero` is filtered before the pick, so the next wanted piece moves up when the first is
  // hidden.
  return {
    /** Who reads, and in which language. */
    readerKey: `${account}|${locale}`,
    rail: railInLanguage(rail, locale),
    suggest: overlayHomeSuggest(homeSuggest(home), news, apps),
    spotlight: overlayHomeSpotlight({ title, body, badge }, hero.filter(isWanted), apps),
    reloadKey,
    refreshing,
    onRefresh: refresh,
  };
}
