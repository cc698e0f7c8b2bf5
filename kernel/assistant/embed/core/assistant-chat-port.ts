/*
 * Builds a chat port that posts a conversation to the platform's chat path and asks for a stream.
 * Address, model and language are settled once, when the port is made, while the token and the
 * request id are taken anew for each send. What goes wrong comes back as a result, not as a thrown
 * error.
 */
import {
  CHAT_ABORTED,
  type ChatPort,
  NOTHING_TO_SEND,
  upstreamFailure,
} from '@/kernel/bff/chat/chat-result';
import { CHAT_PATH } from '@/kernel/bff/chat/request-chat';
import { requestChatStreamFetch } from '@/kernel/bff/chat/stream-over-fetch';
import { createRequestId } from '@/kernel/net/request-ids';
import { asText } from '@/kernel/net/values';

export interface AssistantChatPortOptions {
  baseUrl: string;
  /** Asked before every request. */
  getToken: () => string | null | undefined;
  locale?: string;
  model?: string;
  /** For the whole exchange, the reading of the reply included. */
  timeoutMs?: number;
}

const DEFAULT_MODEL = 'minimax-m3';
const LONGEST_MODEL = 128;
const TIMEOUT_MS = 30_000;
const LANGUAGES: Record<string, string> = { zh: 'zh-CN', en: 'en' };

/** Asks the platform, for a host that brings nobody else to answer. */
export function createAssistantChatPort({
  baseUrl,
  getToken,
  locale = '',
  model,
  timeoutMs = TIMEOUT_MS,
}: AssistantChatPortOptions): ChatPort {
  const url = baseUrl.replace(/\/+$/, '') + CHAT_PATH;
  const asked = asText(model, { max: LONGEST_MODEL }) ?? DEFAULT_MODEL;
  // Only an exact key counts: 'zh' gives 'zh-CN', but 'zh-CN' itself finds nothing and no
  // Accept-Language is sent. Object.hasOwn keeps inherited names such as 'toString' out.
  const language = Object.hasOwn(LANGUAGES, locale) ? LANGUAGES[locale] : undefined;

  function headers(): Record<string, string> {
    const token = getToken();
    return {
      Accept: 'text/event-stream, application/json',
      'Content-Type': 'application/json',
      'X-Request-Id': createRequestId(),
      ...(token?.trim() && { Authorization: `Bearer ${token}` }),
      ...(language && { 'Accept-Language': language }),
    };
  }

  return {
    async send(messages, { signal, onDelta }) {
      if (signal?.aborted) return CHAT_ABORTED;
      if (messages.length === 0) return NOTHING_TO_SEND;
      // headers() is called inside the try, so a getToken that throws ends as a failure result
      // too.
      try {
        const body = JSON.stringify({ model: asked, messages, stream: true });
        const request = { url, headers: headers(), body, timeoutMs, signal, onDelta };
        return await requestChatStreamFetch(request);
      } catch (error) {
        return upstreamFailure(error);
      }
    },
  };
}
