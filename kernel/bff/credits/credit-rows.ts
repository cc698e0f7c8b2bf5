import { ask } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { fieldOf, listOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asNumber, asText } from '@/kernel/net/values';
import { CREDITS_PATH } from './spend-credits';

export interface RowList<Row> {
  items: Row[];
  count: number;
}

/** Never fails: without an answer there are none. */
export async function fetchRows<Row extends object>(
  path: string,
  key: string,
  read: (row: unknown) => Row | null,
): Promise<RowList<Row>> {
  const items = await ask(`${CREDITS_PATH}/${path}`, (body) =>
    listOf(unwrapBody(body), key, read),
  ).then(valueOr<Row[]>([]));
  return { items, count: items.length };
}

/** A text, which some rows send as a number; empty for none. */
export function wordsOf(row: unknown, key: string): string {
  return fieldOf(row, key, (value) => asText(value) ?? asNumber(value)?.toString() ?? null) ?? '';
}
