import type { AccountState } from '@/kernel/session/account-value';

const WAITS_MS = [2000, 3000, 4500, 6750, 10_000];

/**
 * Asks again for a balance that could not be read, each time after a longer wait. Takes every state of it: one that
 * is known, or of another account, ends the waiting and starts the count anew.
 */
export function createBalanceRetries(read: () => void) {
  let tries = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  return ({ value, reading, failure }: AccountState<unknown>): void => {
    if (value !== null || failure === null) {
      clearTimeout(timer);
      timer = undefined;
      tries = 0;
    } else if (!reading && timer === undefined && tries < WAITS_MS.length) {
      timer = setTimeout(() => {
        timer = undefined;
        read();
      }, WAITS_MS[tries]);
      tries += 1;
    }
  };
}
