import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { loadNoteChat, moveNoteChat } from '@/kernel/today/notebook/chat-record';
import type { ConversationRef } from '@/kernel/today/notebook/notes/conversation-ref';
import { findTodayNote, findTodayNoteByReplyLine } from '@/kernel/today/notebook/notes/note-store';

/** What a chat is about, as whoever opens it knows it. */
export interface ChatContext {
  /** The id of the note, of an answer that the note keeps, or of a work. */
  contextId: string;
  contextTitle?: string;
  contextBody?: string;
  conversation?: ConversationRef;
}

/** The note or work that the chat belongs to, with what was said so far. */
export interface NoteChatHost {
  noteId: string;
  body: string;
  /** The last question and answer. The chat goes on from there. */
  conversation?: ConversationRef;
  lines: readonly AssistantLine[];
}

export async function resolveNoteChatHost({
  contextId,
  contextBody,
  conversation,
}: ChatContext): Promise<NoteChatHost> {
  const note = (await findTodayNote(contextId)) ?? (await findTodayNoteByReplyLine(contextId));
  const noteId = note?.id ?? contextId;
  // If the note was created after the chat had begun, or got its id while somebody else was signed in, the chat is still
  // stored under an old id.
  for (const formerId of [...(note?.formerIds ?? []), contextId])
    await moveNoteChat(formerId, noteId);
  const record = await loadNoteChat(noteId);
  const link = record.conversation ?? note?.conversation ?? conversation;
  return {
    noteId,
    body: (note?.body ?? contextBody ?? '').trim(),
    ...(link && { conversation: link }),
    lines: record.lines,
  };
}
