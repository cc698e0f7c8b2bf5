/*
 * Ties each complaint of the orders model to its fault, mostly a path with two pieces of code; the
 * keys become the complaint type there.
 */
import { type Fault, NO_TIME_OUT } from '../world/model.ts';

export const RULES = {
  'paid twice': [
    'kernel/wallet/spend-once.ts',
    'if (isUnheard) return { ok: false, failure: UNHEARD };',
    '',
  ],
  'said to be bought, and isn’t': [
    'kernel/market/app-sheet/pay-for-app.ts',
    'if (!result.ok) return result;',
    '',
  ],
  'waits for ever': NO_TIME_OUT,
  'can’t be had': ['kernel/bff/credits/compute-balance.ts', 'Math.max(...amounts)', '0'],
} satisfies Record<string, Fault>;
