import { getAppEnv } from '@/kernel/env/app-env';
import { detectLocale } from '@/kernel/i18n/device-locales';
import { acceptLanguage } from '@/kernel/net/http-headers';
import { createRequestId, createTraceparent } from '@/kernel/net/request-ids';
import { sessionToken } from '@/kernel/session/session-store';
import {
  CHAT_ABORTED,
  type ChatMessage,
  type ChatResult,
  type ChatSendOptions,
  NOTHING_TO_SEND,
} from './chat-result';
import { CHAT_PATH, modelToAsk } from './request-chat';
import { requestChatStreamFetch } from './stream-over-fetch';
import { requestChatStreamXhr } from './stream-over-xhr';

interface ChatStreamOptions extends ChatSendOptions {
  /** The id of a model, or a scene such as "code" for which the platform picks one. */
  model?: string;
  onDelta: (piece: string) => void;
}

const LEAST_TIMEOUT_MS = 60_000;

/** Asks for a reply that is handed over while it is being written. Never fails. */
export async function requestChatStream(
  messages: readonly ChatMessage[],
  { model, signal, onDelta }: ChatStreamOptions,
): Promise<ChatResult> {
  if (signal?.aborted) return CHAT_ABORTED;
  if (messages.length === 0) return NOTHING_TO_SEND;
  const { apiBaseUrl, timeoutMs } = getAppEnv();
  const request = {
    url: apiBaseUrl.replace(/\/+$/, '') + CHAT_PATH,
    headers: streamHeaders(),
    body: JSON.stringify({ model: modelToAsk(model), messages, stream: true }),
    timeoutMs: Math.max(timeoutMs, LEAST_TIMEOUT_MS),
    signal,
    onDelta,
  };
  return typeof XMLHttpRequest === 'undefined'
    ? requestChatStreamFetch(request)
    : requestChatStreamXhr(request);
}

function streamHeaders(): Record<string, string> {
  const token = sessionToken()?.trim();
  return {
    Accept: 'text/event-stream, application/json',
    'Content-Type': 'application/json',
    'X-Request-Id': createRequestId(),
    traceparent: createTraceparent(),
    ...(token && { Authorization: `Bearer ${token}` }),
    // The device's language, not the one that the app is set to.
    'Accept-Language': acceptLanguage(detectLocale()),
  };
}
