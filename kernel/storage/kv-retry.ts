/*
 * Decides when refused writes are tried again. Signs that the device may take writes lead to an
 * immediate retry, while a first refusal starts a timer. Both ways end in `schedule`, which either
 * sets the next, longer wait or, with nothing refused, returns to the shortest.
 */
import { msSince } from '@/kernel/signals/elapsed';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import {
  hasRefusedKv,
  retryRefusedKv,
  subscribeKvElsewhere,
  subscribeKvLanded,
  subscribeKvRefused,
} from './kv-store';
import { subscribePageRevive } from './page-revive';

const BASE_DELAY_MS = 60_000;
const LONGEST_DELAY_MS = 600_000;
const LEAST_AWAY_MS = 30_000;
const ELSEWHERE_GAP_MS = 3_000;

let bound = false;
let onLanded: (() => void) | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let nextDelay = BASE_DELAY_MS;
let lastElsewhere = 0;

/** Tries refused writes again: ever more rarely, and at once on each sign that the device takes them. */
export function bindKvRetry(landed?: () => void): void {
  if (bound) return;
  bound = true;
  onLanded = landed;
  subscribePageRevive(retryNow);
  subscribeForegroundReturn((awayMs) => {
    if (awayMs >= LEAST_AWAY_MS) retryNow();
  });
  subscribeKvLanded(retryNow);
  subscribeKvElsewhere(() => {
    if (msSince(lastElsewhere) < ELSEWHERE_GAP_MS) return;
    lastElsewhere = Date.now();
    retryNow();
  });
  subscribeKvRefused(schedule);
  // Covers writes refused before binding, whose one refusal signal nobody here heard.
  schedule();
}

function retryNow(): void {
  retryRefusedKv().then(
    (landed) => {
      if (landed) onLanded?.();
      schedule();
    },
    () => undefined,
  );
}

function schedule(): void {
  // A retry may start while a timer is still pending; clearing it keeps a single timer.
  clearTimeout(timer);
  if (!hasRefusedKv()) {
    nextDelay = BASE_DELAY_MS;
    return;
  }
  timer = setTimeout(retryNow, nextDelay);
  // Successive waits are 1, 2, 4, 8, then 10 minutes.
  nextDelay = Math.min(nextDelay * 2, LONGEST_DELAY_MS);
}
