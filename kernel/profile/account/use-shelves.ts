/*
 * Gives components the shelf counts of the signed-in account, either taken when asked for or kept
 * up to date. Both hooks share one counting state that remembers whose counts it holds. An effect
 * starts the count, and the result reaches the component through that state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { subscribeInboxRead } from '@/kernel/inbox/read-marks';
import { orderReceipts } from '@/kernel/payments/orders/order-receipts';
import { subscribeFeedbackReceipts } from '@/kernel/settings/feedback/feedback-receipts';
import { subscribeSearchLanes } from '@/kernel/surfaces/search/lanes';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import {
  subscribeWonderFollows,
  subscribeWonderLikes,
} from '@/kernel/wonder/taps/likes-and-follows';
import { countAccountShelves, type ShelfCounts } from './shelves';

interface Counted {
  account: string;
  shelves: ShelfCounts;
}

/** Counted anew each time it becomes enabled; null until then. */
export function useCountedShelves(enabled: boolean): ShelfCounts | null {
  const { shelves, recount } = useCount();
  // An effect event calls the latest `recount`, with the present account in it, without making the
  // effect run at each render.
  const countNow = useEffectEvent(recount);
  const account = useSessionIdentityKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other shelves.
  useEffect(() => {
    if (enabled) countNow();
  }, [enabled, account]);
  return shelves;
}

/** Follows what lies on them. */
export function useLiveShelves() {
  const count = useCount();
  const countNow = useEffectEvent(count.recount);
  const account = useSessionIdentityKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other shelves.
  useEffect(() => {
    // The first count doesn't wait for a source to report a change.
    countNow();
    const ends = FOLLOWED.map((subscribe) => subscribe(() => countNow()));
    return () => {
      for (const end of ends) end();
    };
  }, [account]);
  return count;
}

/**
 * A report from one source recounts all the shelves, so listeners need no details of what changed.
 */
const FOLLOWED: readonly ((listener: () => void) => () => void)[] = [
  subscribeInboxRead,
  subscribeWonderLikes,
  subscribeWonderFollows,
  orderReceipts.subscribe,
  subscribeFeedbackReceipts,
  subscribeSearchLanes,
];

function useCount() {
  const account = useSessionIdentityKey();
  const run = useLatestRun();
  // Kept with its account, so that counts taken for one read as null as soon as another is signed
  // in, even before the new count arrives.
  const [counted, setCounted] = useState<Counted | null>(null);
  return {
    /** Nobody sees what another account had. */
    shelves: counted?.account === account ? counted.shelves : null,
    recount: () => void run(countAccountShelves, (shelves) => setCounted({ account, shelves })),
  };
}
