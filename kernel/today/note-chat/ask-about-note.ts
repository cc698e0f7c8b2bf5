import type { TurnStart } from '@/kernel/assistant/chat/turns';
import { plainTextOf } from '@/kernel/assistant/history/snippet';
import { askPlatform } from '@/kernel/assistant/send/ask-platform';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { changeNoteChat, loadNoteChat } from '@/kernel/today/notebook/chat-record';
import {
  type ConversationRef,
  continueRef,
  parseConversationRef,
} from '@/kernel/today/notebook/notes/conversation-ref';
import {
  findTodayNote,
  todayNoteId,
  updateTodayNoteConversation,
} from '@/kernel/today/notebook/notes/note-store';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { NoteChatHost } from './chat-host';
import { modelLines } from './model-lines';
import { noteChatDesk } from './note-chats';
import { saveByItself } from './save-line';

interface NoteQuestion {
  host: NoteChatHost;
  contextTitle?: string;
  start: TurnStart;
  locale: LocaleCode;
  view: string;
}

const MODEL = 'minimax-m3';

/**
 * Asks the assistant about the note. The note remembers the answer, and the answer also becomes a note of its own if
 * the user has switched that on.
 */
export async function askAboutNote({ host, contextTitle, ...question }: NoteQuestion) {
  const bucket = workspaceCacheBucket();
  const answered = await askPlatform(noteChatDesk, {
    ...question,
    thread: host.noteId,
    manner: 'chat',
    model: MODEL,
    scene: 'note-chat',
    tell: (lines) => modelLines(host, lines),
  });
  if (!answered) return;
  const { question: asked, reply } = answered;
  const text = plainTextOf(reply.text);
  const turn = { userLineId: asked.id, replyLineId: reply.id, replyPreview: text };
  const link = continueRef(host.conversation, turn);
  if (link) await goOnWith(host.noteId, link);
  if (stillSameHand(bucket)) await saveByItself(reply.id, text, contextTitle);
}

/** Updates the note's link to its chat. `news` is a new link, or only the beginning of the new answer. @public */
export async function updateNoteReplyPreview(
  noteId: string,
  news: ConversationRef | string,
): Promise<void> {
  const { conversation } = await loadNoteChat(todayNoteId(noteId));
  const isWords = typeof news === 'string';
  const link = parseConversationRef(isWords ? { ...conversation, replyPreview: news } : news);
  if (link) await goOnWith(noteId, link);
}

async function goOnWith(hostId: string, conversation: ConversationRef): Promise<void> {
  const noteId = todayNoteId(hostId);
  await changeNoteChat(noteId, (record) => ({ ...record, conversation }));
  const note = await findTodayNote(noteId);
  // The note of a creation job keeps its link: it leads to the job.
  if (note && note.conversation?.threadId !== 'create') {
    await updateTodayNoteConversation(noteId, conversation);
  }
}
