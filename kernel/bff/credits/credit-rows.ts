import { ask } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { fieldOf, listOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asNumber, asText } from '@/kernel/net/values';
import { CREDITS_PATH } from './credits-path';

export interface RowList<Row> {
  items: Row[];
  count: number;
}

export function askRows<Row extends object>(
  path: string,
  key: string,
  read: (row: unknown) => Row | null,
): Promise<Result<Row[]>> {
  return ask(`${CREDITS_PATH}/${path}`, (body) => listOf(unwrapBody(body), key, read));
}

/** For callers that treat a failure like an empty list. */
export function toRowList<Row>(result: Result<Row[]>): RowList<Row> {
  const items = result.ok ? result.value : [];
  return { items, count: items.length };
}

/** A text, which some rows send as a number; empty for none. */
export function rowText(row: unknown, key: string): string {
  return fieldOf(row, key, (value) => asText(value) ?? asNumber(value)?.toString() ?? null) ?? '';
}
