import { useEffect, useEffectEvent, useState } from 'react';
import {
  fetchDiscoverFeedById,
  getCachedDiscoverFeed,
  loadKeptDiscoverFeed,
} from '@/kernel/bff/discover/feed';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import { usePublishReload } from '@/kernel/creation/publish/use-publish-reload';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { useRereadOnReturn } from '@/kernel/signals/return-hooks';
import { prefetchImages } from '@/kernel/ui/images/prefetch-images';
import { putBelowView } from './below-view';
import { useCatalogLane } from './use-catalog-lane';

type Items = readonly DiscoverItem[];

interface Shown {
  channel: string;
  /** Null while there is nothing to show. */
  items: Items | null;
  /** The first read of the channel runs, and the device has nothing of it. */
  isWaiting: boolean;
}

/** What people have published in a channel, and the apps of the catalog: at once what is at hand, then what is new. */
export function useExploreFeedLane(channel: string) {
  const [shown, setShown] = useState(() => beginWith(channel));
  const [refreshing, setRefreshing] = useState(false);
  const catalog = useCatalogLane();
  if (shown.channel !== channel) setShown(beginWith(channel));
  const { items, isWaiting } = shown;

  /**
   * Rows that are there stay, whatever becomes of the read, and those in view change only for whoever asked for it. An
   * answer for a channel that was left counts for nothing.
   */
  async function read(forceRefresh = false): Promise<void> {
    const answer = await fetchDiscoverFeedById(channel, { forceRefresh });
    setShown((now) => {
      if (now.channel !== channel) return now;
      const news = answer?.length ? answer : now.items;
      const items = forceRefresh ? news : putBelowView(now.items, news);
      return { channel, items, isWaiting: false };
    });
  }

  async function readAll(forceRefresh = false): Promise<void> {
    await Promise.all([read(forceRefresh), catalog.read(forceRefresh)]);
  }

  const enter = useEffectEvent(async () => {
    void read();
    const kept = await loadKeptDiscoverFeed(channel);
    if (!kept?.length) return;
    setShown((now) =>
      now.channel === channel && !now.items ? { channel, items: kept, isWaiting: false } : now,
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each channel has a feed of its own.
  useEffect(() => void enter(), [channel]);
  useEffect(() => prefetchImages((items ?? []).map(({ cover }) => drawableCover(cover))), [items]);

  /** Once nobody looks, all is in its order again. */
  const settle = useEffectEvent(() => {
    const items = getCachedDiscoverFeed(channel);
    if (items?.length) setShown((now) => (now.channel === channel ? { ...now, items } : now));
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
    refreshing,
    async refresh(): Promise<void> {
      if (refreshing) return;
      setRefreshing(true);
      await readAll(true);
      setRefreshing(false);
    },
    async retry(): Promise<void> {
      setShown({ channel, items, isWaiting: !items });
      await readAll(true);
    },
  };
}

function beginWith(channel: string): Shown {
  const items = getCachedDiscoverFeed(channel);
  return { channel, items: items?.length ? items : null, isWaiting: !items?.length };
}
