import { textOf } from '@/kernel/net/fields';

export type StoreFault =
  'cancelled' | 'pending' | 'owned' | 'not-sold' | 'no-billing' | 'no-module' | 'other';

/** The store and its library write one thing in many ways, here in the code and there in the message. */
const FAULTS: readonly [StoreFault, RegExp][] = [
  ['cancelled', /cancel/],
  ['pending', /deferredpayment|^pending/],
  ['owned', /alreadyowned|alreadysubscribed/],
  ['not-sold', /skunotfound|productnotfound|item(is)?(un|not)available/],
  ['no-billing', /billingunavailable|iapnotavailable|initializeconnection|initconnection/],
  ['no-module', /nativemodule|not(available|linked|installed)|unimplemented|expogo/],
];

export function storeFault(error: unknown): StoreFault {
  const words = `${codeOf(error)} ${textOf(error, 'message') ?? ''}`;
  const letters = words.toLowerCase().replace(/[^a-z]/g, '');
  return FAULTS.find(([, pattern]) => pattern.test(letters))?.[0] ?? 'other';
}

/** Empty when it has none. */
export function codeOf(error: unknown): string {
  return textOf(error, 'code') ?? '';
}
