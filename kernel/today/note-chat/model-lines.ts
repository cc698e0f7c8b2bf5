import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { readReplyPreview } from '@/kernel/today/notebook/notes/conversation-ref';
import type { NoteChatHost } from './chat-host';

/**
 * The messages for the model: first the note as if the user had said it, then the answer that the note comes from, and
 * then the chat itself.
 */
export function modelLines(
  { body, conversation }: Pick<NoteChatHost, 'body' | 'conversation'>,
  lines: readonly AssistantLine[],
): readonly AssistantLine[] {
  const isSaid = lines.some(({ role, text }) => role === 'user' && text.trim() === body);
  if (!body || isSaid) return lines;
  const { userLineId = 'note-ctx-user', replyLineId = 'note-ctx-reply' } = conversation ?? {};
  const about = [seed('user', userLineId, body)];
  const reply = readReplyPreview({ body, conversation });
  if (reply && !lines.some(({ id }) => id === replyLineId)) {
    about.push(seed('assistant', replyLineId, reply));
  }
  return [...about, ...lines];
}

function seed(role: AssistantLine['role'], id: string, text: string): AssistantLine {
  return { id, role, kind: 'text', text, stamp: '' };
}
