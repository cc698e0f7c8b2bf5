import { firstOf, textOf } from '@/kernel/net/fields';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import { type ChatFailure, type ChatResult, upstreamFailure } from './chat-result';

/** Reads an answer that came whole where a stream was asked for. */
export function unwrapOpenAiChatCompletion(body: unknown): ChatResult {
  if (!isRecord(body)) return upstreamFailure();
  const reply = replyIn(body);
  // An error wins over whatever words stand beside it.
  const failure = readReplyError(reply.error) ?? readReplyError(body.error);
  if (failure) return failure;
  const detail = asText(reply.detail) ?? asText(body.detail);
  if (detail) return upstreamFailure(detail);
  const text = choiceTextIn(choicesOf(reply) ?? choicesOf(body) ?? []) ?? asText(reply.text);
  if (!text) return upstreamFailure();
  return { ok: true, text, model: asText(reply.model) ?? asText(body.model) };
}

/** What stands under `error`, as a text or as a record with a message. */
export function readReplyError(error: unknown): ChatFailure | null {
  const text = asText(error) ?? textOf(error, 'message');
  return text || isRecord(error) ? upstreamFailure(text) : null;
}

function replyIn(body: JsonRecord): JsonRecord {
  const { data } = body;
  if (typeof body.text === 'string' || !isRecord(data)) return body;
  return typeof data.text === 'string' || choicesOf(data) ? data : body;
}

function choicesOf(record: JsonRecord): unknown[] | null {
  return Array.isArray(record.choices) ? record.choices : null;
}

function choiceTextIn(choices: readonly unknown[]): string | null {
  for (const choice of choices) {
    const text =
      textOf(firstOf(choice, 'message'), 'content') ??
      textOf(firstOf(choice, 'delta'), 'content') ??
      textOf(choice, 'text');
    if (text) return text;
  }
  return null;
}
