import { LONGEST_NOTE } from '@/kernel/bff/workspace/note-row';
import { cutText } from '@/kernel/i18n/cut-text';
import { landingOfNoteId, type NoteLanding } from '@/kernel/today/notebook/landing';
import { parseConversationRef } from './conversation-ref';
import { appendTodayNote } from './note-store';

interface SaidLine {
  id: string;
  text: string;
}

/** Questions that leave no note: the user wants none, or the code that sent them writes its own. */
const leftOut = new Set<string>();

/** The next turn with this question leaves no note. */
export function leaveOutQuestion(text: string): void {
  leftOut.add(text.trim());
}

/** Notes down what the assistant was asked, with the beginning of its answer. */
export async function bookmarkSuccessfulTurn(
  threadId: string,
  question: SaidLine,
  reply: SaidLine,
): Promise<NoteLanding | 'skipped'> {
  const text = question.text.trim();
  const conversation = parseConversationRef({
    threadId,
    userLineId: question.id,
    replyLineId: reply.id,
    replyPreview: reply.text,
  });
  if (leftOut.delete(text) || !text || !conversation?.replyPreview) return 'skipped';
  const note = await appendTodayNote({ body: cutText(text, LONGEST_NOTE), conversation });
  return landingOfNoteId(note?.id);
}
