import { wholeCount } from '@/kernel/assistant/kit/core/chat-lines';
import { cutText } from '@/kernel/i18n/cut-text';
import { isRecord } from '@/kernel/net/values';

interface TurnIds {
  userLineId?: string;
  replyLineId?: string;
}

interface PreviewOptions {
  /** Cuts the reply, never the question. */
  maxChars?: number;
}

/** The two texts of a turn; empty where its line is gone. */
export function previewChatTurn(
  lines: unknown,
  { userLineId, replyLineId }: TurnIds,
  { maxChars }: PreviewOptions = {},
): { user: string; reply: string } {
  const reply = textIn(lines, 'assistant', replyLineId);
  return {
    user: textIn(lines, 'user', userLineId),
    reply: cutText(reply, wholeCount(maxChars, reply.length)),
  };
}

/** Of the first line with that id, when it is of that role. */
function textIn(lines: unknown, role: string, id?: string): string {
  if (!id || !Array.isArray(lines)) return '';
  const line: unknown = lines.find(
    (other) => isRecord(other) && other.id === id && other.role === role,
  );
  return isRecord(line) && typeof line.text === 'string' ? line.text : '';
}
