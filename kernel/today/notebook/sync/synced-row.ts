import { NOTE_KINDS, type NoteKind } from '@/kernel/bff/workspace/note-kinds';
import { listOf, numberOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';
import { isLocalWorkspaceDraftId } from '@/kernel/workspace/bucket';

/** What the workspace keeps of a note or a to-do. */
export interface Words {
  title: string;
  body: string;
  kind?: NoteKind;
  /** Missing while nobody knows whether the last tick has arrived. */
  done?: boolean;
}

export interface SentWords extends Words {
  /** The id of the request that took them along. */
  request: string;
}

/** What the workspace has heard of a row. */
export interface SyncState {
  /** The words that the workspace has confirmed last. Without them it has those of the row. */
  told?: Words;
  /** What went out since then without an answer, the latest last. */
  sent?: readonly SentWords[];
  /** When a change went out, in milliseconds, while no answer has come. */
  sentAt?: number;
  /** The last request that was answered: a read that began before doesn't know what came of it. */
  heard?: string;
  /**
   * Deleted here, or in the workspace as well. Then it stays until the next read: one that is under way may still list it.
   */
  gone?: 'here' | 'everywhere';
  /** The workspace would not take the words, and the user knows. They stay here as they were typed. */
  isRefused?: boolean;
  /** What it was called before. Open views, other tabs too, go on naming it by the id that it had when they opened. */
  formerIds?: readonly string[];
}

export interface SyncedRow extends Words, SyncState {
  id: string;
  createdAt?: string;
  /** The workspace has more of its text than the device keeps. */
  isCut?: boolean;
}

/** How the workspace is told of a row. */
export type Way = 'post' | 'reword' | 'tick' | 'remove';

/** What is to be sent of a row, in this order. */
export function waysToSend(row: SyncedRow): readonly Way[] {
  if (isLocalWorkspaceDraftId(row.id)) return ['post'];
  if (row.gone) return row.gone === 'here' ? ['remove'] : [];
  const { told = row } = row;
  const isReworded =
    row.sent || row.title !== told.title || row.body !== told.body || row.kind !== told.kind;
  return [
    ...(isReworded ? (['reword'] as const) : []),
    ...(row.done === told.done ? [] : (['tick'] as const)),
  ];
}

export function wordsOf({ title, body, kind, done }: Words): Words {
  return { title, body, kind, done };
}

/** The row after the workspace has confirmed these words. */
export function asTold<Row extends SyncedRow>(row: Row, told: Words, heard?: string): Row {
  const unsent = { sent: undefined, sentAt: undefined, told: undefined };
  const next = { ...row, ...unsent, ...(heard && { heard }) };
  const isSame = waysToSend({ ...next, told }).length === 0;
  return isSame ? { ...next, isRefused: undefined } : { ...next, told: wordsOf(told) };
}

/** A row of its own with the same words, of which the workspace has not heard. */
export function asNewRow<Row extends SyncedRow>(row: Row, id: string): Row {
  return {
    ...row,
    ...{ id, createdAt: momentAfter(row.createdAt) },
    ...{ told: undefined, sent: undefined, sentAt: undefined, heard: undefined },
    ...{ gone: undefined, isRefused: undefined, isCut: undefined, formerIds: undefined },
  };
}

/** A draft is known again by its time, and two devices may make a new row of the same one. */
function momentAfter(time: string | undefined): string | undefined {
  const ms = Date.parse(time ?? '') + 1 + Math.floor(Math.random() * 999);
  return Number.isNaN(ms) ? time : new Date(ms).toISOString();
}

/** All ids that a row has had: the `formerIds` of the same row under another id. */
export function idsOf({ id, formerIds = [] }: SyncedRow): readonly string[] {
  return [...formerIds, id];
}

export function findRow<Row extends SyncedRow>(rows: readonly Row[], id: string): Row | undefined {
  return rows.find((row) => row.id === id) ?? rows.find((row) => row.formerIds?.includes(id));
}

/** The same among those that people see. */
export function findShown<Row extends SyncedRow>(
  rows: readonly Row[],
  id: string,
): Row | undefined {
  return findRow(
    rows.filter((row) => !row.gone),
    id,
  );
}

/** The state that was stored with a row: each field, so that none of another type stays. */
export function readSyncState(stored: Readonly<Record<string, unknown>>): SyncState {
  const sent = listOf(stored, 'sent', readSent);
  return {
    told: readWords(stored.told) ?? undefined,
    sent: sent?.length ? sent : undefined,
    sentAt: numberOf(stored, 'sentAt') ?? undefined,
    heard: textOf(stored, 'heard') ?? undefined,
    gone: oneOf(stored, 'gone', ['here', 'everywhere']) ?? undefined,
    isRefused: stored.isRefused === true || undefined,
    formerIds: listOf(stored, 'formerIds', (former) => asText(former)) ?? undefined,
  };
}

function readSent(stored: unknown): SentWords | null {
  const [words, request] = [readWords(stored), textOf(stored, 'request')];
  return words && request ? { ...words, request } : null;
}

function readWords(stored: unknown): Words | null {
  if (!isRecord(stored)) return null;
  const { title, body, done } = stored;
  if (typeof title !== 'string' || typeof body !== 'string') return null;
  const kind = oneOf(stored, 'kind', NOTE_KINDS);
  return { title, body, ...withoutNone({ kind, done: typeof done === 'boolean' ? done : null }) };
}
