import type { KvStep } from './kv-step';
import { setKv } from './kv-store';

/** Whether a step's `from` is needed. On a phone nobody else writes. */
export const isStoreShared: boolean = false;

/** Resolves to whether the device kept the text. It is read back at once in any case. */
export function stepKv(key: string, { to }: KvStep): Promise<boolean> {
  return setKv(key, to);
}

/** Resolves when no step of that key waits for its turn. */
export async function settleKv(_key: string): Promise<void> {}

export function followLeaving(): void {}
