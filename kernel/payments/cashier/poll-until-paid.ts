import { subscribeIncomingLinks } from '@/kernel/platform/incoming-links';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';

/** The caller sets it to end the wait, at the next look at the latest. */
export interface StopFlag {
  stopped: boolean;
}

export interface PollOptions {
  /** Tested only after an answer, so that the last one counts. */
  longestMs?: number;
  everyMs?: number;
  stop?: StopFlag;
}

interface Payment {
  isPaid: () => Promise<boolean>;
  /** Whether a link into the app comes from its cashier. */
  isReturn: (link: string) => boolean;
}

const LONGEST_MS = 120_000;
const EVERY_MS = 2500;

/**
 * Asks again and again whether a payment has settled, and at once when the user comes back from the cashier. False
 * when the time is over or the caller has stopped it.
 */
export function pollUntilPaid(
  { isPaid, isReturn }: Payment,
  { longestMs = LONGEST_MS, everyMs = EVERY_MS, stop }: PollOptions = {},
): Promise<boolean> {
  return new Promise((resolve) => {
    const started = Date.now();
    let isAsking = false;

    const end = (paid: boolean) => {
      clearInterval(timer);
      for (const unsubscribe of ends.splice(0)) unsubscribe();
      resolve(paid);
    };
    const look = async () => {
      if (isAsking || ends.length === 0) return;
      if (stop?.stopped) return end(false);
      isAsking = true;
      const paid = await isPaid();
      isAsking = false;
      if (paid || Date.now() - started >= longestMs) end(paid);
    };
    const timer = setInterval(() => void look(), everyMs);
    const ends = [
      subscribeForegroundReturn(() => void look()),
      subscribeIncomingLinks((link) => {
        if (isReturn(link)) void look();
      }),
    ];
    void look();
  });
}
