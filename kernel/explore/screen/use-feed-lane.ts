import { useEffect, useEffectEvent, useState } from 'react';
import {
  discoverFeeds,
  fetchDiscoverFeedById,
  getCachedDiscoverFeed,
} from '@/kernel/bff/discover/feed';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import { usePublishReload } from '@/kernel/creation/publish/use-publish-reload';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { useRereadOnReturn } from '@/kernel/signals/return-hooks';
import { prefetchImages } from '@/kernel/ui/images/prefetch-images';
import { useRefresh } from '@/kernel/ui/state/use-refresh';
import { putBelowView } from './below-view';
import { useCatalogLane } from './use-catalog-lane';

type Items = readonly DiscoverItem[];

interface Shown {
  /** The channel, and the language that its pieces speak. */
  lane: string;
  /** Null while there is nothing to show. */
  items: Items | null;
  /** The first read of the channel runs, and the device has nothing of it. */
  isWaiting: boolean;
}

/** What people have published in a channel, and the apps of the catalog: at once what is at hand, then what is new. */
export function useExploreFeedLane(channel: string) {
  const lane = `${channel} ${useLocale()}`;
  const [shown, setShown] = useState(() => beginWith(lane, channel));
  const catalog = useCatalogLane();
  if (shown.lane !== lane) setShown(beginWith(lane, channel));
  const { items, isWaiting } = shown;

  /**
   * Reads the feed. If that fails, the old rows stay. Rows in view only change when the user has asked for it. The
   * answer is ignored if another channel is open by then.
   */
  async function read(forceRefresh = false): Promise<void> {
    const answer = await fetchDiscoverFeedById(channel, { forceRefresh });
    setShown((now) => {
      if (now.lane !== lane) return now;
      const news = answer?.length ? answer : now.items;
      const items = forceRefresh ? news : putBelowView(now.items, news);
      return { lane, items, isWaiting: false };
    });
  }

  async function readAll(forceRefresh = false): Promise<void> {
    await Promise.all([read(forceRefresh), catalog.read(forceRefresh)]);
  }

  const enter = useEffectEvent(async () => {
    void read();
    const kept = await discoverFeeds.restore(channel);
    if (!kept) return;
    setShown((now) =>
      now.lane === lane && !now.items ? { lane, items: kept, isWaiting: false } : now,
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each channel has a feed of its own, in each language.
  useEffect(() => void enter(), [lane]);
  useEffect(() => prefetchImages((items ?? []).map(({ cover }) => drawableCover(cover))), [items]);

  /** When the screen is left, the rows go back to the feed's own order. */
  const settle = useEffectEvent(() => {
    const items = getCachedDiscoverFeed(channel);
    if (items) setShown((now) => (now.lane === lane ? { ...now, items } : now));
  });
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) settle();
  }, [isInFront]);
  useEffect(() => subscribeForegroundLeave(() => settle()), []);

  usePublishReload(() => void readAll(true));
  useRereadOnReturn(() => void readAll());

  return {
    live: items,
    catalog: catalog.apps,
    isWaiting: isWaiting || (catalog.isWaiting && (channel === 'apps' || !items)),
    ...useRefresh(() => readAll(true)),
    async retry(): Promise<void> {
      setShown({ lane, items, isWaiting: !items });
      await readAll(true);
    },
  };
}

function beginWith(lane: string, channel: string): Shown {
  const items = getCachedDiscoverFeed(channel);
  return { lane, items, isWaiting: !items };
}
