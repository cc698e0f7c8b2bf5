import type { ChatMessage } from '@/kernel/bff/chat/chat-result';
import { asOneOf, asText, isRecord } from '@/kernel/net/values';

/** One line of a chat session. */
export interface ChatLine {
  id: string;
  role: 'user' | 'assistant';
  text: string;
  /** Of a reply: "error" for one that failed or was stopped. */
  status?: 'pending' | 'ok' | 'error';
  model?: string | null;
}

const MOST_MESSAGES = 12;

/** Reads lines that were stored or passed in. A reply that was still being written then counts as failed. */
export function sanitizeChatLines(value: unknown): ChatLine[] {
  return Array.isArray(value) ? value.flatMap((line) => readChatLine(line) ?? []) : [];
}

/** What a chat is asked with: the last lines that say something, below the system prompt. */
export function toChatMessages(
  lines: readonly ChatLine[],
  systemPrompt?: string,
  limit?: number,
): ChatMessage[] {
  const messages = lines.flatMap(({ role, text, status }): ChatMessage[] => {
    const content = asText(text);
    return content && status !== 'pending' ? [{ role, content }] : [];
  });
  const most = wholeCount(limit, MOST_MESSAGES);
  const asked = most > 0 ? messages.slice(-most) : [];
  const content = asText(systemPrompt);
  return content ? [{ role: 'system', content }, ...asked] : asked;
}

/** A limit that somebody handed in: a whole number from 0 up. */
export function wholeCount(value: unknown, fallback: number): number {
  return Number.isFinite(value) ? Math.max(0, Math.floor(value as number)) : fallback;
}

function readChatLine(value: unknown): ChatLine | null {
  if (!isRecord(value) || value.status === 'pending') return null;
  const { id, text, model } = value;
  const role = asOneOf(value.role, ['user', 'assistant']);
  if (typeof id !== 'string' || typeof text !== 'string' || !asText(id) || !role) return null;
  if (role === 'user' && !asText(text)) return null;
  const status = asOneOf(value.status, ['ok', 'error']);
  return {
    id,
    role,
    text,
    ...(status && { status }),
    ...((typeof model === 'string' || model === null) && { model }),
  };
}
