import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import { LONGEST_NOTE, LONGEST_NOTE_TITLE } from '@/kernel/bff/workspace/note-row';
import {
  deleteWorkspaceNote,
  fetchWorkspaceNotePage,
  postWorkspaceNote,
  updateWorkspaceNote,
} from '@/kernel/bff/workspace/notes-api';
import { cutText } from '@/kernel/i18n/cut-text';
import { withoutNone } from '@/kernel/net/fields';
import { moveNoteChat, removeNoteChat } from '@/kernel/today/notebook/chat-record';
import { contentKey } from '@/kernel/today/notebook/sync/content-key';
import { createSyncedList } from '@/kernel/today/notebook/sync/synced-list';
import { idsOf } from '@/kernel/today/notebook/sync/synced-row';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { type ConversationRef, parseConversationRef, persistBody } from './conversation-ref';
import { isOneNote, noteOfRow, placeNotes } from './join-notes';
import { noteRows, todayNotes } from './note-list';
import { newNote, newNoteId, type TodayNote, type TodayNoteInput, tagOf } from './note-record';

interface NoteChanges {
  title?: string;
  body?: string;
  kind?: NoteKind;
  /** Blank takes it away. */
  tag?: string;
}

const synced = createSyncedList({
  rows: noteRows,
  read: fetchWorkspaceNotePage,
  post: (note: TodayNote, requestId) => postWorkspaceNote({ ...note, text: note.body }, requestId),
  reword: ({ id, title, kind }, text) => updateWorkspaceNote(id, { title, text, kind }),
  remove: deleteWorkspaceNote,
  rowOf: noteOfRow,
  isOne: isOneNote,
  place: placeNotes,
  newDraftId: newNoteId,
  onLanded: (formerId, id) => void moveNoteChat(formerId, id),
});

/** Reads the workspace. Null when that failed, and for a guest. */
export async function hydrateTodayNotesFromWorkspace(): Promise<readonly TodayNote[] | null> {
  return (await synced.read()) ? todayNotes.load() : null;
}

export const flushPendingDraftNotes = synced.flush;
/** Keeps the notes of an account in step with its workspace. */
export const bindTodayNoteCloudSync = synced.bind;
export const findTodayNote = synced.find;
/** A note's id now: a draft gets another once the workspace has it. */
export const todayNoteId = synced.idOf;

/**
 * Keeps a note. If there is one with the same words already, that one is returned, completed with what it lacked. The
 * id tells whether the workspace has it yet. Null when it was not kept.
 */
export async function appendTodayNote(input: TodayNoteInput): Promise<TodayNote | null> {
  const draft = newNote(input);
  return draft && addNote(draft);
}

function addNote(draft: TodayNote): Promise<TodayNote | null> {
  return synced.add(draft, (notes) => {
    const key = contentKey(draft);
    const same = draft.assetRefs ? undefined : notes.find((note) => contentKey(note) === key);
    const row = same ? withWhatItLacks(same, draft) : draft;
    return { row, list: [row, ...notes.filter((note) => note !== same)] };
  });
}

/**
 * Changes a note on the device, and then in the workspace as soon as possible. Null when there is no such note, or it
 * would be too long for the workspace. `seen` is the note as it was when the user began to change it. Only fields that
 * differ from it count as changed. If the note was deleted elsewhere since then, it is added again as a new one.
 */
export async function updateTodayNote(
  id: string,
  changes: NoteChanges,
  seen?: TodayNote,
): Promise<TodayNote | null> {
  const bucket = workspaceCacheBucket();
  const { tag } = changes;
  const title = cutText(changes.title?.trim() ?? '', LONGEST_NOTE_TITLE);
  const body = changes.body?.trim() ?? '';
  if (body.length > LONGEST_NOTE) return null;
  const update = ({ tag: held, isTurn: _, ...note }: TodayNote): TodayNote => {
    const next = tag === undefined ? held : tagOf(tag);
    return {
      ...note,
      ...(title && title !== seen?.title && { title }),
      ...(body && body !== seen?.body && { body }),
      ...(changes.kind && changes.kind !== seen?.kind && { kind: changes.kind }),
      ...(next && { tag: next }),
    };
  };
  const changed = await synced.change(id, update, { seen });
  if (!changed && seen && stillSameHand(bucket)) {
    const again = newNote({ ...seen, ...changes, isTurn: false });
    return again && addNote({ ...again, formerIds: idsOf(seen) });
  }
  return changed?.row ?? null;
}

/** Links the note to the latest question and answer of its chat. */
export async function updateTodayNoteConversation(
  id: string,
  link: ConversationRef,
): Promise<TodayNote | null> {
  const conversation = parseConversationRef(link);
  if (!conversation) return null;
  const changed = await synced.change(
    id,
    ({ isTurn: _, ...note }) => ({
      ...note,
      // Of a long text the device has only the beginning: nothing can end there.
      body: (!note.isCut && persistBody(note.body, conversation)) || note.body,
      conversation,
    }),
    { toFront: true },
  );
  return changed?.row ?? null;
}

/** False when it is still there. */
export async function deleteTodayNote(id: string): Promise<boolean> {
  const gone = await synced.remove([id]);
  for (const chatId of gone.flatMap(idsOf)) void removeNoteChat(chatId);
  return gone.length > 0 || (await synced.find(id)) === null;
}

/** The note of a reply in a chat, or of a creation job. */
export async function findTodayNoteByReplyLine(lineId: string): Promise<TodayNote | null> {
  const id = lineId.trim();
  if (id === '') return null;
  const notes = await todayNotes.load();
  return (
    notes.find(({ conversation }) => conversation?.replyLineId === id) ??
    notes.find(({ body }) => [`[job:${id}]`, `[job:${id}:`].some((mark) => body.includes(mark))) ??
    null
  );
}

function withWhatItLacks({ isTurn, ...held }: TodayNote, draft: TodayNote): TodayNote {
  // The same question may have another answer today, and the latest one counts. A link to a creation job stays.
  const isNews = draft.isTurn && held.conversation?.threadId !== 'create';
  const { conversation } = isNews ? { ...held, ...draft } : { ...draft, ...held };
  const tag = held.tag ?? draft.tag;
  return { ...held, ...withoutNone({ tag, conversation, isTurn: isTurn && draft.isTurn }) };
}
