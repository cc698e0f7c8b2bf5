import { withoutNone } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { utf8Size } from '@/kernel/net/utf8-size';
import { isRecord } from '@/kernel/net/values';
import type { AssistantLine, AssistantThreadId } from './assistant-line';

// The workspace's limits for a line. This file makes no requests, so that code which only stores lines doesn't have to
// load any.

/** A line as it is written to the workspace, which names it itself. */
export type WorkspaceThreadWrite = Pick<
  AssistantLine,
  'role' | 'text' | 'kind' | 'stamp' | 'tone' | 'blocks'
> & { threadId: AssistantThreadId };

export const THREAD_ROW_TEXT_MAX = 8000;
const MOST_BLOCKS = 16;
const MOST_BLOCK_BYTES = 16_384;
const MOST_BODY_BYTES = 32_768;

/** The blocks in a list, in a record that holds one, or in the JSON of either. They are not checked themselves. */
export function readThreadBlocks(value: unknown): unknown[] | null {
  if (typeof value === 'string') {
    const isJson = /^\s*[[{]/.test(value);
    return isJson ? readThreadBlocks(parseJson(value.trim())) : null;
  }
  const list = isRecord(value) ? value.blocks : value;
  if (!Array.isArray(list) || list.length === 0 || list.length > MOST_BLOCKS) return null;
  return jsonBytes(list) <= MOST_BLOCK_BYTES ? list : null;
}

/** Why the workspace would refuse the line. */
export function threadRowMisfit(write: WorkspaceThreadWrite): 'text' | 'body' | null {
  const text = write.text.trim();
  if (text.length > THREAD_ROW_TEXT_MAX) return 'text';
  return jsonBytes(threadWriteBody(write, text)) > MOST_BODY_BYTES ? 'body' : null;
}

/** What is sent for a line. */
export function threadWriteBody(write: WorkspaceThreadWrite, text: string): object {
  const { threadId, role, kind, stamp, tone, blocks } = write;
  return withoutNone({
    threadId,
    role,
    text,
    kind: kind || null,
    stamp: stamp || null,
    tone,
    blocks: readThreadBlocks(blocks),
  });
}

/** The size of the value as JSON. Infinite if it can't be written as JSON, so that it is always too large. */
function jsonBytes(value: object): number {
  try {
    return utf8Size(JSON.stringify(value));
  } catch {
    return Number.POSITIVE_INFINITY;
  }
}
