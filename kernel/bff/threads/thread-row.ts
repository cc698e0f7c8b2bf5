/*
 * Reads the rows of the workspace, whose fields come under several names and in several wrappers,
 * into lines of one shape. `readThreadRow` takes one row and `groupByThread` spreads the rows over
 * the threads. `threadRowId` stands apart so that a row which can't be read may still tell its id.
 */
import { fieldOf, firstOf, idOf, recordOf, textOf } from '@/kernel/net/fields';
import { asNumber, asOneOf, asTime, asWord } from '@/kernel/net/values';
import {
  type AssistantExtras,
  type AssistantLine,
  type AssistantThreadId,
  LINE_KINDS,
  LINE_TONES,
  THREAD_IDS,
} from './assistant-line';
import { readThreadBlocks, THREAD_ROW_TEXT_MAX } from './line-size';

/** A line as the workspace keeps it. */
export interface WorkspaceThreadRow extends AssistantLine {
  threadId: AssistantThreadId;
}

const LONGEST_ID = 128;
const LONGEST_STAMP = 64;

/** A line may stand in an `item`, a `data`, or both. */
function lineOf(value: unknown): unknown {
  // For `{ data: { item: row } }` this line finds `data`, and the next one the `item` in it.
  const outer = recordOf(value, 'item') ?? recordOf(value, 'data') ?? value;
  return recordOf(outer, 'item') ?? outer;
}

export function threadRowId(value: unknown): string | null {
  // The id is cut to 128 characters before `idOf` checks it, so a long one is shortened but "a b"
  // is refused.
  return idOf({ id: textOf(lineOf(value), 'id', { max: LONGEST_ID, cut: true }) }, 'id');
}

/** Null for what is no line. */
export function readThreadRow(value: unknown): WorkspaceThreadRow | null {
  const row = lineOf(value);
  const metadata = recordOf(row, 'metadata');
  const id = threadRowId(value);
  const text = textOf(row, ['text', 'content', 'body'], { max: THREAD_ROW_TEXT_MAX, cut: true });
  // A name whose value is no known thread is passed over: "x" in `threadId` still lets "SWARM" in
  // `thread_id` count.
  const threadId = fieldOf(row, ['threadId', 'thread_id'], (name) =>
    asOneOf(asWord(name), THREAD_IDS),
  );
  const role = fieldOf(row, 'role', (name) => asOneOf(asWord(name), ['user', 'assistant']));
  // A missing kind means "text", but an unknown one costs the line.
  const kind = asOneOf(textOf(row, 'kind') ?? textOf(metadata, 'kind') ?? 'text', LINE_KINDS);
  if (!id || !text || !threadId || !role || !kind) return null;
  const stamp = { max: LONGEST_STAMP, cut: true };
  // The row's own tone wins even when it is wrong: "red" hides a "mint" in the metadata, and the
  // line gets no tone.
  const tone = asOneOf(firstOf(row, 'tone') ?? firstOf(metadata, 'tone'), LINE_TONES);
  const blocks = readThreadBlocks(firstOf(row, 'blocks')) ?? readThreadBlocks(text);
  // A time that can't be read, such as 0, gives way to the next name, and the metadata comes last.
  const at =
    fieldOf(row, ['createdAt', 'created_at', 'updatedAt', 'updated_at'], asEpochMs) ??
    fieldOf(metadata, ['at', 'createdAt', 'created_at'], asEpochMs);
  return {
    id,
    threadId,
    role,
    kind,
    text,
    stamp: textOf(row, 'stamp', stamp) ?? textOf(metadata, 'stamp', stamp) ?? '',
    ...(tone && { tone }),
    ...(blocks && { blocks }),
    ...(at && { at }),
  };
}

/** Each line once in its thread; one id may stand in two of them. */
export function groupByThread(rows: readonly WorkspaceThreadRow[]): AssistantExtras {
  const threads: AssistantExtras = { chat: [], improve: [], notifs: [], swarm: [] };
  const seen = new Set<string>();
  for (const { threadId, ...line } of rows) {
    // No thread id has a space in it, so two different pairs can't give the same key. The first
    // row of a pair stays.
    const key = `${threadId} ${line.id}`;
    if (!seen.has(key)) threads[threadId].push(line);
    seen.add(key);
  }
  return threads;
}

/** Some rows carry their time as digits in a text. */
function asEpochMs(value: unknown): number | null {
  return asTime(value) ?? asTime(asNumber(value, { fromText: true }));
}
