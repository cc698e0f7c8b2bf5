import { isRecord } from '@/kernel/net/values';

const NAMES = [
  'price',
  'currency',
  'sku',
  'checkout_url',
  'credits',
  'unlock_price',
  'entry_fee',
  'tip',
  'billing',
];
/** If the record of a work or a publication has one of these keys, it is for sale. Such records are refused. */
export const CHARGE_KEYS = [
  'price',
  'currency',
  'sku',
  'checkout_url',
  'wallet_address',
  'payment_intent',
  'iap_product_id',
  'credits_charge',
  'entry_fee',
  'unlock_price',
] as const;

export const PAYMENT_PREFIXES = ['wallet_', 'iap_', 'payment_'];

/** Whether a price or a payment stands anywhere in it. Prices have calls of their own; elsewhere they are refused. */
export function hasPaymentKeys(value: unknown): boolean {
  return hasKeyWithin(value, isPaymentKey);
}

/** Whether a record at any depth has such a key. */
export function hasKeyWithin(value: unknown, isWanted: (key: string) => boolean): boolean {
  if (Array.isArray(value)) return value.some((item) => hasKeyWithin(item, isWanted));
  if (!isRecord(value)) return false;
  return Object.entries(value).some(([key, held]) => isWanted(key) || hasKeyWithin(held, isWanted));
}

function isPaymentKey(key: string): boolean {
  return NAMES.includes(key) || PAYMENT_PREFIXES.some((prefix) => key.startsWith(prefix));
}
