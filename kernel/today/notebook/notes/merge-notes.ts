import {
  LONGEST_NOTE,
  LONGEST_NOTE_TITLE,
  type WorkspaceNote,
} from '@/kernel/bff/workspace/note-row';
import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { cutText } from '@/kernel/i18n/cut-text';
import { withoutNone } from '@/kernel/net/fields';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import { joinRows } from '@/kernel/today/notebook/sync/join-rows';
import type { JoinedRows } from '@/kernel/today/notebook/sync/list-parts';
import { persistBody } from './conversation-ref';
import { isDraftNote, type TodayNote } from './note-record';

/**
 * Joins two lists and leaves out notes with the same words. A note of the workspace replaces a draft. Otherwise the
 * first one stays.
 */
export function mergeNotes(
  first: readonly TodayNote[],
  second: readonly TodayNote[],
): readonly TodayNote[] {
  return joinRows(first, second, { withExtras: withDeviceExtras, isOne }).rows;
}

/** The device's notes after the workspace has been read. */
export function joinWorkspaceNotes(
  device: readonly TodayNote[],
  { rows, complete, onPage }: WorkspacePage<WorkspaceNote>,
  isOurs: (id: string) => boolean,
): JoinedRows<TodayNote> {
  const held = new Map(device.map((note) => [note.id, note]));
  const server = rows.flatMap((row) => {
    const own = held.get(row.id);
    if (isOurs(row.id)) return own ?? [];
    return noteOfRow(row, own);
  });
  const listed = new Set(rows.map(({ id }) => id));
  const drafts = device.filter(isDraftNote);
  const kept = device.filter(
    (note) =>
      !isDraftNote(note) &&
      !listed.has(note.id) &&
      (!complete || onPage.has(note.id) || isOurs(note.id)),
  );
  const joined = joinRows(drafts, [...server, ...kept], { withExtras: withDeviceExtras, isOne });
  return { ...joined, rows: inTheirPlaces(device, joined) };
}

/** The same words with other files are another note. */
function isOne(held: TodayNote, note: TodayNote): boolean {
  const hasNone = [held, note].some((one) => isDraftNote(one) && !one.assetRefs);
  return hasNone || filesOf(held) === filesOf(note);
}

function filesOf({ assetRefs = [] }: TodayNote): string {
  return assetRefs.join(' ');
}

/**
 * Builds the device's note from the workspace's row, which has no tag and no chat. If nothing has changed it returns
 * the same object, so that the row is not drawn again.
 */
function noteOfRow(row: WorkspaceNote, own?: TodayNote): TodayNote {
  const { id, title, text, source, assetRefs } = row;
  const note: TodayNote = {
    id,
    title: cutText(title, LONGEST_NOTE_TITLE).trim(),
    body: persistBody(cutText(text, LONGEST_NOTE), own?.conversation),
    kind: row.kind ?? own?.kind ?? classifyTaskIntent(text, title),
    createdAt: row.createdAt || own?.createdAt || new Date().toISOString(),
    source,
    ...(assetRefs.length > 0 && { assetRefs }),
    ...(text.length > LONGEST_NOTE && { isCut: true }),
  };
  const next = own ? withDeviceExtras(note, own) : note;
  return own && isSameNote(own, next) ? own : next;
}

function withDeviceExtras(note: TodayNote, device: TodayNote): TodayNote {
  const { tag, conversation, isTurn, formerIds } = { ...device, ...note };
  return { ...note, ...withoutNone({ tag, conversation, isTurn, formerIds }) };
}

function isSameNote(one: TodayNote, other: TodayNote): boolean {
  const keys = ['title', 'body', 'kind', 'createdAt', 'source', 'isCut'] as const;
  return keys.every((key) => one[key] === other[key]) && filesOf(one) === filesOf(other);
}

/**
 * Notes that were on the device keep their places: the user may be about to touch one. Others are sorted in by their
 * time, not put on top: an old note may only have been missing since the device had no room for it.
 */
function inTheirPlaces(
  device: readonly TodayNote[],
  { rows, landed }: JoinedRows<TodayNote>,
): readonly TodayNote[] {
  const places = new Map(device.map(({ id }, at) => [landed.get(id) ?? id, at]));
  const placeOf = ({ id, createdAt }: TodayNote) =>
    places.get(id) ?? device.findLastIndex((note) => note.createdAt > createdAt) + 0.5;
  return [...rows].sort((a, b) => placeOf(a) - placeOf(b));
}
