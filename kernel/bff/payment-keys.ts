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
const PREFIXES = ['wallet_', 'iap_', 'payment_'];

/** Whether a price or a payment stands anywhere in it. Prices have calls of their own; elsewhere they are refused. */
export function hasPaymentKeys(value: unknown): boolean {
  if (Array.isArray(value)) return value.some(hasPaymentKeys);
  if (!isRecord(value)) return false;
  return Object.entries(value).some(([key, held]) => isPaymentKey(key) || hasPaymentKeys(held));
}

function isPaymentKey(key: string): boolean {
  return NAMES.includes(key) || PREFIXES.some((prefix) => key.startsWith(prefix));
}
