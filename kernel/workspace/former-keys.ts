import { parseJson } from '@/kernel/net/parse-json';
import { deleteKv, readKv, setKv } from '@/kernel/storage/kv-store';

/**
 * Makes what earlier releases have left the content of a record that has none of its own yet. Then the old keys are
 * deleted, or what the user deletes from the record would come back out of them.
 */
export async function adoptFormer(
  key: string,
  former: readonly string[],
  isValid: (stored: unknown) => boolean,
): Promise<void> {
  const own = await readKv(key);
  if (own.failed || own.text !== null) return;
  const reads = await Promise.all(former.map(readKv));
  if (reads.some(({ failed }) => failed)) return;
  const left = reads.map(({ text }) => parseJson(text)).filter((stored) => stored !== undefined);
  const valid = left.filter(isValid);
  if (valid.length === 0) return;
  const joined = valid.every(Array.isArray) ? valid.flat() : valid[0];
  if (await setKv(key, JSON.stringify(joined))) await Promise.all(former.map(deleteKv));
}
