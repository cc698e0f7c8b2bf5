/*
 * Ties the overlay store to the steps that the detail sheet works with. Store changes open, close
 * or refill the steps; in return the host reports the piece in front to the store, and closes the
 * overlay when the steps end.
 */
import { useEffect, useEffectEvent } from 'react';
import { ExploreDetailSheet } from '@/kernel/explore/explore-detail-sheet';
import { usePieceSteps } from '@/kernel/explore/use-piece-steps';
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
  // Another overlay may have taken over by then, and it must not be closed from here.
  const steps = usePieceSteps(() => {
    if (currentOverlay() === 'content') closeOverlay();
  });
  const front = steps.port.seed;

  const follow = useEffectEvent(() => {
    const seed = currentOverlay() === 'content' ? currentContentSeed() : null;
    if (seed) steps.open(seed, currentContentQueue(), currentContentMore());
    else steps.close();
  });
  const hear = useEffectEvent(steps.handSiblings);
  useEffect(() => {
    // Catches up with content that was opened before this host mounted, which no subscription
    // would report.
    follow();
    const ends = [subscribeOverlay(() => follow()), subscribeContentQueue((queue) => hear(queue))];
    return () => {
      for (const end of ends) end();
    };
  }, []);

  useEffect(() => {
    if (front && currentOverlay() === 'content') noteContentReading(front);
  }, [front]);

  return <ExploreDetailSheet port={steps.port} />;
}
