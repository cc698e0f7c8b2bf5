import {
  LONGEST_NOTE,
  LONGEST_NOTE_TITLE,
  type WorkspaceNote,
} from '@/kernel/bff/workspace/note-row';
import { cutText } from '@/kernel/i18n/cut-text';
import { withoutNone } from '@/kernel/net/fields';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import { createIsOne } from '@/kernel/today/notebook/sync/shown-rows';
import { persistBody } from './conversation-ref';
import { isDraftNote, type TodayNote } from './note-record';

/** The same words with other files are another note. */
export const isOneNote = createIsOne<TodayNote>((one, other) => {
  const hasNone = [one, other].some((note) => isDraftNote(note) && !note.assetRefs);
  return hasNone || filesOf(one) === filesOf(other);
});

/**
 * Builds the device's note from the workspace's row, which has no tag and no chat. If nothing has changed it returns
 * the same object, so that the row is not drawn again.
 */
export function noteOfRow(row: WorkspaceNote, own?: TodayNote): TodayNote {
  const { id, title, text, source, assetRefs } = row;
  const { tag, conversation, isTurn, formerIds, heard } = own ?? {};
  const next: TodayNote = {
    id,
    title: cutText(title, LONGEST_NOTE_TITLE).trim(),
    body: persistBody(cutText(text, LONGEST_NOTE), conversation),
    kind: row.kind ?? own?.kind ?? classifyTaskIntent(text, title),
    createdAt: row.createdAt || own?.createdAt || new Date().toISOString(),
    source,
    ...(assetRefs.length > 0 && { assetRefs }),
    ...(text.length > LONGEST_NOTE && { isCut: true }),
    ...withoutNone({ tag, conversation, isTurn, formerIds, heard }),
  };
  return own && isSameNote(own, next) ? own : next;
}

function isSameNote(one: TodayNote, other: TodayNote): boolean {
  const keys = ['id', 'title', 'body', 'kind', 'createdAt', 'source', 'isCut'] as const;
  return keys.every((key) => one[key] === other[key]) && filesOf(one) === filesOf(other);
}

function filesOf({ assetRefs = [] }: TodayNote): string {
  return assetRefs.join(' ');
}

/**
 * Notes that were on the device keep their places: the user may be about to touch one. Others are sorted in by their
 * time, not put on top: an old note may only have been missing since the device had no room for it.
 */
export function placeNotes(
  held: readonly TodayNote[],
  added: readonly TodayNote[],
): readonly TodayNote[] {
  const news = added.map((note) => ({
    note,
    place: held.findLastIndex(({ createdAt }) => createdAt > note.createdAt) + 0.5,
  }));
  const placed = [...held.map((note, place) => ({ note, place })), ...news];
  return placed.sort((a, b) => a.place - b.place).map(({ note }) => note);
}
