import { isSettled, readAmount } from '@/kernel/bff/payment-words';
import { askAsUser } from '@/kernel/net/ask';
import { isFailure, unwrapBody } from '@/kernel/net/envelope';
import { firstOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asText, hasAnyKey, type JsonRecord } from '@/kernel/net/values';
import { CREDITS_PATH } from './credits-path';

export interface ComputeBalanceRecord {
  balance: number;
  currency: '算力';
}

/**
 * The names that services use for credits. Other balances, such as points and coins, must not be mixed up with them.
 */
const UNITS = ['算力', 'compute', 'power_credits', 'credits', 'compute_credits', 'ZELK', 'zelk'];

const RECEIPT_KEYS = [
  'receipt',
  'receipt_id',
  'iap',
  'iap_receipt',
  'iap_receipt_id',
  'purchase_token',
  'transaction_id',
  'payment_id',
  'order_id',
  'charge_id',
  'invoice',
  'invoice_id',
  'payment_intent',
  'settlement_id',
];

/** The account's balance, or null while it is not known. @public */
export async function fetchComputeBalance(): Promise<ComputeBalanceRecord | null> {
  const result = await askComputeBalance();
  return result.ok ? { balance: result.value, currency: '算力' } : null;
}

export function askComputeBalance(): Promise<Result<number>> {
  return askAsUser(`${CREDITS_PATH}/balance`, readLiveCompute);
}

/** The credits that a record holds; null when it is a list, a receipt or another purse, and says nothing of them. */
export function readLiveCompute(value: unknown): number | null {
  const record = unwrapBody(value, isNoBalance);
  const unit = asText(firstOf(record, ['currency', 'unit']));
  if (unit !== null && !UNITS.includes(unit)) return null;
  const amounts = ['balance', 'credits']
    .map((key) => readAmount(record, key))
    .filter((amount) => amount !== null);
  return amounts.length > 0 ? Math.max(...amounts) : null;
}

function isNoBalance(record: JsonRecord): boolean {
  return (
    isFailure(record) ||
    isSettled(record) ||
    hasAnyKey(record, RECEIPT_KEYS) ||
    ['items', 'packs', 'products'].some((key) => Array.isArray(record[key]))
  );
}
