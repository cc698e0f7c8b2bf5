/*
 * Takes the assistant's text and the model's name from a completion that arrived in one piece.
 * `completionIn` finds the completion, bare or under `data`, and then its kind, role and text are
 * checked; any miss gives null. A failure, an error or a payment key rules a body out, and a
 * wrapper is tested as well as its data.
 */
import { hasKeyWithin, PAYMENT_PREFIXES } from '@/kernel/bff/payment-keys';
import { isFailure } from '@/kernel/net/envelope';
import { textOf } from '@/kernel/net/fields';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';

export interface ChatReply {
  text: string;
  model: string | null;
}

export const LONGEST_CHAT_TEXT = 32_000;
export const LONGEST_MODEL_NAME = 128;

const PAYMENT_KEYS = ['credits', 'wallet', 'payment', 'iap', 'balance', 'txid', 'gas'];

/** The assistant's words in an answer that came whole. A text that is too long is none: it is never cut. */
export function readChatReply(body: unknown): ChatReply | null {
  const completion = completionIn(body);
  if (!completion || completion.object === 'chat.completion.chunk') return null;
  const choice: unknown = Array.isArray(completion.choices) ? completion.choices[0] : null;
  const message = isRecord(choice) ? choice.message : null;
  // A missing or null role counts as the assistant's.
  if (!isRecord(message) || (message.role ?? 'assistant') !== 'assistant') return null;
  // The limit applies to the joined text, so many short parts can't exceed it together.
  const text = asText(joinParts(message.content), { max: LONGEST_CHAT_TEXT });
  if (!text) return null;
  return { text, model: textOf(completion, 'model', { max: LONGEST_MODEL_NAME }) };
}

function completionIn(body: unknown): JsonRecord | null {
  if (!isSound(body)) return null;
  if ('choices' in body) return body;
  // A wrapper may lack `ok`, but if it has one, nothing except true will do.
  return (body.ok ?? true) === true && isSound(body.data) ? body.data : null;
}

function isSound(value: unknown): value is JsonRecord {
  return (
    isRecord(value) &&
    !isFailure(value) &&
    (value.error ?? null) === null &&
    !hasKeyWithin(value, isPaymentKey)
  );
}

function isPaymentKey(key: string): boolean {
  return PAYMENT_KEYS.includes(key) || PAYMENT_PREFIXES.some((prefix) => key.startsWith(prefix));
}

function joinParts(content: unknown): unknown {
  if (!Array.isArray(content)) return content;
  // Parts of another type drop out, and the remaining texts are joined by line breaks.
  const texts = content.map((part) =>
    isRecord(part) && part.type === 'text' ? asText(part.text) : null,
  );
  return texts.filter((text) => text !== null).join('\n');
}
