import { isRetryableStatus } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';

export interface ChatMessage {
  role: 'system' | 'user' | 'assistant';
  content: string;
}

export interface ChatSuccess {
  ok: true;
  /** The whole reply, never empty. */
  text: string;
  model: string | null;
  /** Made on the device: "offline" without a connection, "unreached" when the platform did not answer. */
  onDevice?: 'offline' | 'unreached';
}

export interface ChatFailure {
  ok: false;
  /** Whether the same turn may do better later. */
  retryable: boolean;
  reason?: 'busy' | 'aborted' | 'empty' | 'upstream' | 'unauthorized';
  /** In the words of the server or the connection. */
  error?: string;
  /** The HTTP status of the refusal; 0 when there was no connection. */
  status?: number;
}

/** How one turn of a chat ended. */
export type ChatResult = ChatSuccess | ChatFailure;

export interface ChatSendOptions {
  signal?: AbortSignal;
  /** Hears each new piece of the reply, exactly as it was sent. */
  onDelta?: (piece: string) => void;
}

/** Whoever answers a chat. */
export interface ChatPort {
  /** The text of the result replaces all pieces that came before it. */
  send(messages: readonly ChatMessage[], options: ChatSendOptions): Promise<ChatResult>;
}

/**
 * The failure of a second request while a reply is still being written. Always this same object, so it can be compared.
 */
export const CHAT_BUSY: ChatFailure = Object.freeze({
  ok: false,
  retryable: false,
  reason: 'busy',
});

export const CHAT_ABORTED: ChatFailure = Object.freeze({
  ok: false,
  retryable: true,
  reason: 'aborted',
});

export const NOTHING_TO_SEND: ChatFailure = Object.freeze({
  ok: false,
  retryable: false,
  reason: 'empty',
});

const UNAUTHORIZED: ChatFailure = Object.freeze({
  ok: false,
  retryable: false,
  reason: 'unauthorized',
  status: 401,
});

/** The connection, the server or its reply failed. In the words of the error, when it has any. */
export function upstreamFailure(error?: unknown): ChatFailure {
  const failure: ChatFailure = { ok: false, retryable: true, reason: 'upstream' };
  const words = asText(error instanceof Error ? error.message : error);
  return words ? { ...failure, error: words } : failure;
}

/** No answer came at all. */
export function unconnectedFailure(error?: unknown): ChatFailure {
  return { ...upstreamFailure(error), status: 0 };
}

/** What a refused status stands for. */
export function refusedResult(status: number): ChatFailure {
  return status === 401
    ? UNAUTHORIZED
    : { ok: false, retryable: isRetryableStatus(status), reason: 'upstream', status };
}

export function isBusyResult(result: ChatResult): boolean {
  return !result.ok && result.reason === 'busy';
}

export function isAbortedResult(result: ChatResult): boolean {
  return !result.ok && result.reason === 'aborted';
}
