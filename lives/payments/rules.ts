/*
 * Lists for the card model and the store model which fault belongs to each complaint. A fault here
 * is a path, a piece of code and a second text to set against it. The keys are the very words that
 * live passes to complain, so both have to change together.
 */
import type { Fault } from '../world/model.ts';

const GRANTED_AGAIN: Fault = [
  'kernel/wallet/guest-record.ts',
  'if (known?.isGranted || takerOf(held, payment.token)) return held;',
  '',
];

export const CARD_RULES = {
  'paid, and hasn’t got it': [
    'kernel/payments/landing/payment-status.ts',
    'return (await inquiryStripeSession(id)).ok;',
    'return false;',
  ],
  'got it twice': GRANTED_AGAIN,
} satisfies Record<string, Fault>;

/**
 * Two of these keys stand in CARD_RULES as well, with other faults, because a store purchase lands
 * by a path of its own.
 */
export const STORE_RULES = {
  'paid, and hasn’t got it': [
    'kernel/payments/store/land-purchase.ts',
    'if (!landing.landed) return OPEN;',
    '',
  ],
  'got it twice': [
    'kernel/wallet/guest-record.ts',
    'compute: held.compute + credits',
    'compute: held.compute + 2 * credits',
  ],
  'another has it': [
    'kernel/payments/store/account-mark.ts',
    'if (mark !== null) return mark === accountMark();',
    '',
  ],
  'the store never hears of it': [
    'kernel/payments/store/store-purchase.ts',
    'await billing.finishTransaction({ purchase: purchase as Purchase, isConsumable });',
    '',
  ],
  'waits for ever': [
    'kernel/payments/store/awaited-products.ts',
    'new Set(update(awaited))',
    'new Set([...awaited, ...update(awaited)])',
  ],
} satisfies Record<string, Fault>;
