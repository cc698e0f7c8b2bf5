import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { EXPLORE_FEED_PAGE } from '@/kernel/explore/assembly/feed-cards';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { msSince } from '@/kernel/signals/elapsed';
import type { ContentMore, ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { seedsOf } from './page-queue';

/**
 * A list reports that its end is near as soon as it is drawn, and while it scrolls to the top. Such reports are ignored
 * for this long.
 */
const SETTLES_MS = 400;
const SCROLLED_FROM = 60;
const GROWS_EVERY_MS = 350;

/** How much of the feed is shown: a page more for whoever comes to its end, or steps past it in the detail sheet. */
export function useFeedRoom(cards: readonly ChannelCard[], feedKey: string) {
  const shown = useShownRows(cards, EXPLORE_FEED_PAGE, feedKey);
  const gate = useRef({ resetAt: 0, isScrolled: false, grownAt: 0 });
  const reset = () => {
    gate.current = { resetAt: Date.now(), isScrolled: false, grownAt: 0 };
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: another feed begins at its top.
  useEffect(reset, [feedKey]);

  return {
    ...shown,
    fold() {
      reset();
      shown.fold();
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (nativeEvent.contentOffset.y > SCROLLED_FROM) gate.current.isScrolled = true;
    },
    onEndReached() {
      const { resetAt, isScrolled, grownAt } = gate.current;
      if (shown.left === 0 || !isScrolled) return;
      if (msSince(resetAt) < SETTLES_MS || msSince(grownAt) < GROWS_EVERY_MS) return;
      gate.current.grownAt = Date.now();
      shown.grow();
    },
    /** What the detail sheet steps through. */
    queue(): { queue: ContentSeed[]; more: ContentMore } {
      const expand = () => {
        const rows = shown.grow();
        return { queue: seedsOf(rows), left: cards.length - rows.length };
      };
      return { queue: seedsOf(shown.rows), more: { left: shown.left, expand } };
    },
  };
}
