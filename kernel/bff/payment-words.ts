import { numberOf, textOf } from '@/kernel/net/fields';
import type { JsonRecord } from '@/kernel/net/values';

const SETTLED = ['paid', 'success', 'succeeded', 'settled', 'captured', 'purchased'];

/** An amount of credits or money: never negative, and a text where a service sends one. */
export function readAmount(record: unknown, keys: string | readonly string[]): number | null {
  return numberOf(record, keys, { min: 0, fromText: true });
}

/** The record says that somebody has paid: it is a payment, and not what is held or on sale. */
export function isSettled(record: JsonRecord): boolean {
  if (['paid', 'settled', 'settled_order'].some((key) => record[key] === true)) return true;
  const status = textOf(record, ['status', 'payment_status']);
  return status !== null && SETTLED.includes(status.toLowerCase());
}
