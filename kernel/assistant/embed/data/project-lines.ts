/*
 * Merges the lines of a chat session into the thread on screen. Lines already held keep their
 * place and are updated, dropped or left alone; session lines not held yet are appended in session
 * order. Replies that have no words yet are held back.
 */
import type { ChatLine } from '@/kernel/assistant/kit/core/chat-lines';
import { lineWithBlocks } from '@/kernel/assistant/lines/line-makers';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { readBlockList } from './block-envelope';

/** A shown thread after its chat session has changed. What has not changed stays the same object. */
export function projectChatLines(
  lines: readonly ChatLine[],
  current: readonly AssistantLine[],
  stamp: string,
  model = '',
): AssistantLine[] {
  const chat = new Map(lines.map((line) => [line.id, line]));
  const projected = current.flatMap((held) => {
    const line = chat.get(held.id);
    // Taken out even if the line is then hidden, so that only lines the thread did not hold remain
    // to be added below.
    chat.delete(held.id);
    if (!line) return [held];
    return isShown(line) ? [changed(held, line)] : [];
  });
  const added = [...chat.values()].filter(isShown).map((line) => newLine(line, stamp, model));
  return [...projected, ...added];
}

/** A reply shows with its first words. */
function isShown({ role, status, text }: ChatLine): boolean {
  // Status decides, not text alone: a finished reply with empty text still shows, while a pending
  // or failed one needs at least one visible character.
  const isEmptyReply = status === 'pending' || (role === 'assistant' && status === 'error');
  return !isEmptyReply || text.trim() !== '';
}

function changed(held: AssistantLine, { role, text }: ChatLine): AssistantLine {
  if (held.text === text && held.role === role) return held;
  // The old blocks belong to the old text and must not outlive it. The stamp and the other fields
  // are kept.
  const { blocks: _old, ...kept } = held;
  return lineWithBlocks({ ...kept, role, text }, readBlockList);
}

function newLine(
  { id, role, text, model: answeredBy }: ChatLine,
  stamp: string,
  model: string,
): AssistantLine {
  const line: AssistantLine = { id, role, kind: 'text', text, stamp };
  if (role === 'user') return line;
  // The model that answered comes before the one passed in; with neither, the stamp stands without
  // the dot.
  const label = answeredBy?.trim() || model;
  const reply = { ...line, stamp: label ? `${stamp} · ${label}` : stamp, tone: 'mint' as const };
  return lineWithBlocks(reply, readBlockList);
}
