/*
 * Keeps a single timer aimed at the moment the token falls due. A changed session, a return to the
 * front or a return online sets it anew, and leaving the front stops it. When it fires, the due
 * time is worked out again before the session is renewed, ended or tried later.
 */
import { subscribeForegroundLeave, subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { deviceIsOffline, subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce } from '@/kernel/signals/single-flight';
import { expireSession, renewSessionAhead } from './session-renewal';
import { sessionRefreshToken, sessionToken, subscribeSession } from './session-store';
import { tokenDueAt, tokenSpentAt } from './token-clock';

const SHORTEST_DELAY_MS = 5_000;
/**
 * Six hours. A token due later, or at no known time, wakes the timer early, and it is then simply
 * set again. A token already overdue still waits the shortest delay of five seconds.
 */
const LONGEST_DELAY_MS = 21_600_000;
const RETRY_MS = 60_000;

let timer: ReturnType<typeof setTimeout> | undefined;
let away = false;

/** Keeps the access token fresh while the app is in front. A session that can't be renewed ends with its token. */
export const bindRenewSchedule: () => void = createOnce(() => {
  subscribeSession(schedule);
  subscribeForegroundLeave(() => {
    away = true;
    clearTimeout(timer);
  });
  subscribeForegroundReturn(() => {
    away = false;
    schedule();
  });
  subscribeOnlineReturn(schedule);
  schedule();
});

function schedule(): void {
  arm(Math.min(Math.max(dueInMs(), SHORTEST_DELAY_MS), LONGEST_DELAY_MS));
}

function arm(delayMs: number): void {
  clearTimeout(timer);
  if (!away && sessionToken() !== null) timer = setTimeout(() => void renewIfDue(), delayMs);
}

async function renewIfDue(): Promise<void> {
  if (away || sessionToken() === null) return;
  if (dueInMs() > 0) {
    schedule();
  } else if (sessionRefreshToken() === null) {
    expireSession();
  } else if (deviceIsOffline()) {
    arm(RETRY_MS);
  } else {
    const token = sessionToken();
    const renewed = await renewSessionAhead();
    // A session that has changed has already set its own next renewal.
    if (!renewed && sessionToken() === token) arm(RETRY_MS);
  }
}

function dueInMs(): number {
  const token = sessionToken();
  const isRenewable = sessionRefreshToken() !== null;
  // Without a refresh token the session may last until the token is spent. If that time is
  // unknown, infinity keeps it from being expired here.
  const dueAt = isRenewable ? tokenDueAt(token) : (tokenSpentAt(token) ?? Number.POSITIVE_INFINITY);
  return dueAt - Date.now();
}
