import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { presentContentById } from '@/kernel/explore/open-content-link';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';
import { useItemLane } from '@/kernel/nav/use-item-lane';
import { keepContentLinkId } from '@/kernel/surfaces/links/explore-links';
import {
  closeOverlay,
  currentContentReading,
  currentContentSeed,
  currentOverlay,
  subscribeContentReading,
  subscribeOverlay,
  subscribeOverlayArrival,
} from '@/kernel/surfaces/overlay/overlay-store';

/** The piece that is being read stands in the address of the screen: a link to Explore may name one. */
export function useExploreContentLane(): void {
  const address = useItemLane('content', readContentParam, follow, true);
  const { parked, landing, landed, mark, clear } = address;
  const openId = useSyncExternalStore(subscribeReading, readOpenId);

  function follow(id: string | null) {
    // Some routers also report changes that the screen itself has made.
    if (id === openId) return;
    if (id) void presentContentById(id);
    else if (currentOverlay() === 'content') closeOverlay();
  }

  const land = useEffectEvent(async (id: string) => {
    await presentContentById(id);
    landed();
  });
  // The code of this screen may have come when the user was elsewhere already.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (parked && landing && isInFront) void land(parked);
  }, [parked, landing, isInFront]);

  const note = useEffectEvent((id: string | null) => {
    if (id) mark(id);
    else clear();
  });
  useEffect(() => {
    if (!landing) note(openId);
  }, [landing, openId]);
}

function readContentParam(value: RouteParam): string | null {
  return keepContentLinkId(firstParam(value));
}

/** The id of the open work. It is known at once, even if the work has to wait until something else is closed. */
function readOpenId(): string | null {
  return (currentContentReading() ?? currentContentSeed())?.id ?? null;
}

function subscribeReading(listener: () => void): () => void {
  const ends = [
    subscribeOverlay(listener),
    subscribeOverlayArrival(listener),
    subscribeContentReading(listener),
  ];
  return () => {
    for (const end of ends) end();
  };
}
