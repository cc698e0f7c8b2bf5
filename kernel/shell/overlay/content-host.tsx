import { useEffect, useEffectEvent, useState } from 'react';
import { ExploreDetailSheet } from '@/kernel/explore/explore-detail-sheet';
import { useExploreDetail } from '@/kernel/explore/use-explore-detail';
import { dropFromList, growList, stepInList } from '@/kernel/nav/list-steps';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import {
  closeOverlay,
  currentContentMore,
  currentContentQueue,
  currentContentSeed,
  currentOverlay,
  noteContentReading,
  subscribeContentQueue,
  subscribeOverlay,
} from '@/kernel/surfaces/overlay/overlay-store';

/** The content overlay: one piece in front, and the steps through the list that it was picked from. */
export function OverlayContentHost() {
  const detail = useExploreDetail();
  const [list, setList] = useState(readList);
  const { siblings, more, left, dropped } = list;
  const front = detail.seed;

  const follow = useEffectEvent(() => {
    setList(readList());
    const seed = currentOverlay() === 'content' ? currentContentSeed() : null;
    if (seed) detail.open(seed);
    else detail.close();
  });
  useEffect(() => {
    follow();
    const ends = [
      subscribeOverlay(() => follow()),
      subscribeContentQueue((queue) => setList((now) => ({ ...now, siblings: queue }))),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);

  useEffect(() => {
    if (front && currentOverlay() === 'content') noteContentReading(front);
  }, [front]);

  function close() {
    detail.close();
    if (currentOverlay() === 'content') closeOverlay();
  }

  function show(next: ContentSeed | null) {
    if (next) detail.open(next);
  }

  function drop() {
    if (!front) return close();
    const { rest, next } = dropFromList(siblings, front.id);
    if (!next) return close();
    setList({ ...list, siblings: rest, dropped: new Set([...dropped, front.id]) });
    show(next);
  }

  function grow() {
    if (!more) return;
    const grown = more.expand();
    const { list: all, next } = growList(grown.queue, front?.id ?? '', dropped);
    setList({ ...list, siblings: all, left: grown.left });
    show(next);
  }

  return (
    <ExploreDetailSheet
      port={{
        ...detail,
        close,
        siblings,
        drop,
        step: (count) => show(front && stepInList(siblings, front.id, count)),
        ...(more && left > 0 && { more: left, onMore: grow }),
      }}
    />
  );
}

function readList() {
  const open = currentOverlay() === 'content';
  const more = open ? currentContentMore() : null;
  return {
    siblings: open ? currentContentQueue() : [],
    more,
    left: more?.left ?? 0,
    dropped: new Set<string>() as ReadonlySet<string>,
  };
}
