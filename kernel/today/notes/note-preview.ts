import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { resolveNoteStamp } from '@/kernel/today/draft-stamp';
import { todayNoteAccent } from '@/kernel/today/note-look';
import { bodyToRead } from '@/kernel/today/notebook/body-to-read';
import {
  type ConversationRef,
  readReplyPreview,
} from '@/kernel/today/notebook/notes/conversation-ref';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { todayNoteId } from '@/kernel/today/notebook/notes/note-store';
import { titleToRead } from '@/kernel/today/notebook/title-to-read';

/** The note as it is in the list now, even if it got another id. If it is no longer there, the old one. */
export function noteNow(note: TodayNote, notes: readonly TodayNote[]): TodayNote {
  const ids = [note.id, todayNoteId(note.id)];
  return notes.find(({ id }) => ids.includes(id)) ?? note;
}

/** A note as it is read in full. */
export function seedFromNote(note: TodayNote): MessagePreview {
  const { id, title, body, kind, tag } = note;
  const reply = readReplyPreview(note);
  return {
    id,
    title: titleToRead(note),
    body: bodyToRead(note),
    stamp: resolveNoteStamp(note),
    ...(reply && { reply }),
    ...(tag && { tag }),
    tagColor: todayNoteAccent(kind, body, title),
  };
}

/** Adds the answer from the note's chat if the note itself has none. */
export function fillPreviewReply(
  seed: MessagePreview,
  conversation: ConversationRef | undefined,
): MessagePreview {
  const reply = conversation?.replyPreview;
  return seed.reply || !reply ? seed : { ...seed, reply };
}
