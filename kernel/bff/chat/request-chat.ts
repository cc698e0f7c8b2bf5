import { getAppEnv } from '@/kernel/env/app-env';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { ask } from '@/kernel/net/ask';
import { createHttp } from '@/kernel/net/http-client';
import { type Failure, isRetryableStatus } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { sessionToken } from '@/kernel/session/session-store';
import { type ChatReply, LONGEST_CHAT_TEXT, LONGEST_MODEL_NAME, readChatReply } from './chat-reply';
import type { ChatMessage } from './chat-result';

interface ChatOptions {
  /** The id of a model, or a scene such as "code" for which the platform picks one. */
  model?: string;
  signal?: AbortSignal;
}

export type ChatRequestResult =
  | { ok: true; reply: ChatReply }
  | {
      ok: false;
      /** Whether the same question may do better later. */
      retryable: boolean;
      error?: string;
      /** The HTTP status of the refusal; 0 when no answer came. */
      status?: number;
    };

export const CHAT_PATH = '/v1/chat/completions';

const DEFAULT_MODEL = 'deepseek-chat';
const LEAST_TIMEOUT_MS = 30_000;
const ROLES = ['system', 'user', 'assistant'];

/** Asks for the whole reply at once. Never fails. */
export async function requestChat(
  messages: readonly ChatMessage[],
  { model, signal }: ChatOptions = {},
): Promise<ChatRequestResult> {
  const asked = trimMessages(messages);
  if (!asked) return { ok: false, retryable: false };
  const { apiBaseUrl, timeoutMs } = getAppEnv();
  const http = createHttp({
    baseUrl: apiBaseUrl,
    timeoutMs: Math.max(timeoutMs, LEAST_TIMEOUT_MS),
    getLocale: activeLocale,
    getToken: sessionToken,
  });
  const body = { model: modelToAsk(model), messages: asked, stream: false };
  const result = await ask({ path: CHAT_PATH, body, signal, http }, readChatReply);
  return result.ok ? { ok: true, reply: result.value } : toRefusal(result.failure, signal);
}

/** The words alone; null for every failure. */
export async function sendChat(messages: readonly ChatMessage[]): Promise<string | null> {
  const result = await requestChat(messages);
  return result.ok ? result.reply.text : null;
}

export function modelToAsk(model?: string): string {
  return asText(model, { max: LONGEST_MODEL_NAME }) ?? DEFAULT_MODEL;
}

/** Null if one of the messages can't be sent: without it the conversation would make no sense. */
function trimMessages(messages: readonly ChatMessage[]): ChatMessage[] | null {
  const trimmed = messages.flatMap(({ role, content }) => {
    const text = asText(content, { max: LONGEST_CHAT_TEXT });
    return text && ROLES.includes(role) ? [{ role, content: text }] : [];
  });
  return trimmed.length > 0 && trimmed.length === messages.length ? trimmed : null;
}

function toRefusal({ status, error }: Failure, signal?: AbortSignal): ChatRequestResult {
  if (signal?.aborted) return { ok: false, retryable: true, error: 'aborted' };
  const isAnswered = status >= 200 && status < 300;
  if (isAnswered) return { ok: false, retryable: true };
  return { ok: false, retryable: isRetryableStatus(status), error, status };
}
