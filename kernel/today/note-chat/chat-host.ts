import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { loadNoteChat, moveNoteChat } from '@/kernel/today/notebook/chat-record';
import type { ConversationRef } from '@/kernel/today/notebook/notes/conversation-ref';
import { findTodayNote, findTodayNoteByReplyLine } from '@/kernel/today/notebook/notes/note-store';

/** What a chat is about, as whoever opens it knows it. */
export interface ChatContext {
  /** Of the note, of a reply that it keeps, or of a work. */
  contextId: string;
  contextTitle?: string;
  contextBody?: string;
  conversation?: ConversationRef;
}

/** What the chat is kept with. */
export interface NoteChatHost {
  noteId: string;
  body: string;
  /** The turn with which it goes on. */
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
  // Before there was a note, the chat was kept with what it was about.
  await moveNoteChat(contextId, noteId);
  const record = await loadNoteChat(noteId);
  const link = record.conversation ?? note?.conversation ?? conversation;
  return {
    noteId,
    body: (note?.body ?? contextBody ?? '').trim(),
    ...(link && { conversation: link }),
    lines: record.lines,
  };
}
