import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';

/** The blocks of a message that came as a record of them; any other text has none. Nobody has checked them. */
export function parseImBlocks(text: string): readonly unknown[] {
  const envelope = text.trimStart().startsWith('{') ? parseJson(text) : null;
  return isRecord(envelope) && Array.isArray(envelope.blocks) ? envelope.blocks : [];
}

/** From a list of blocks, or from a text that holds one. */
export function readBlockList(value: unknown): readonly unknown[] | null {
  const blocks = typeof value === 'string' ? parseImBlocks(value) : value;
  return Array.isArray(blocks) && blocks.length > 0 ? blocks : null;
}
