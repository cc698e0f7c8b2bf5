import type { AccountState } from '@/kernel/session/account-value';

const WAITS_MS = [2000, 3000, 4500, 6750, 10_000];

/**
 * Reads the balance again after a failed read, each time after a longer wait. The function that it returns takes every
 * new state: a known balance, or that of another account, ends the waiting.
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
