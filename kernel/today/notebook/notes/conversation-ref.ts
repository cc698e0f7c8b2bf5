import { cutText } from '@/kernel/i18n/cut-text';
import { textOf, withoutNone } from '@/kernel/net/fields';

/** The turn of a chat from which a note comes. */
export interface ConversationRef {
  /** A thread of the assistant, or "create" for a creation job. */
  threadId: string;
  userLineId: string;
  replyLineId: string;
  /** How the answer begins. */
  replyPreview?: string;
}

interface Linked {
  body: string;
  conversation?: ConversationRef;
}

const REPLY_PREVIEW_MAX = 800;
const LONGEST_ID = 128;

export function parseConversationRef(value: unknown): ConversationRef | undefined {
  const id = (key: keyof ConversationRef) => textOf(value, key, { max: LONGEST_ID });
  const threadId = id('threadId');
  const userLineId = id('userLineId');
  const replyLineId = id('replyLineId');
  if (!threadId || !userLineId || !replyLineId) return undefined;
  const replyPreview = textOf(value, 'replyPreview', { max: REPLY_PREVIEW_MAX, cut: true });
  return withoutNone({ threadId, userLineId, replyLineId, replyPreview });
}

export function readReplyPreview(note: Linked | null | undefined): string | undefined {
  return note?.conversation?.replyPreview?.trim() || undefined;
}

/** The note's own text. The answer at its end is removed, since the link has it already. */
export function persistBody(body: string, link?: ConversationRef): string {
  const text = body.trim();
  const ending = link?.replyPreview ? `\n\n${link.replyPreview.trim()}` : '';
  return ending && text.endsWith(ending) ? text.slice(0, -ending.length).trim() : text;
}

/** The link of the next turn in the same thread. */
export function continueRef(
  previous: ConversationRef | null | undefined,
  turn: Pick<ConversationRef, 'userLineId' | 'replyLineId' | 'replyPreview'>,
): ConversationRef | undefined {
  return parseConversationRef({ ...turn, threadId: previous?.threadId ?? 'chat' });
}

/** Question and answer; null when there is no answer. @public */
export function previewSections(note: Linked): { need: string; reply: string } | null {
  const reply = readReplyPreview(note);
  return reply ? { need: note.body.trim(), reply } : null;
}

/** Both as one text. @public */
export function previewBody(note: Linked): string {
  return [note.body.trim(), readReplyPreview(note)].filter(Boolean).join('\n\n');
}

/** For answers that are not in a note yet. @public */
export function previewText(text: string): string {
  return cutText(text.trim(), REPLY_PREVIEW_MAX);
}
