import { parseJson } from '@/kernel/net/parse-json';
import type { ChatResult } from './chat-result';
import { unwrapOpenAiChatCompletion } from './completion-reply';

export interface ChatStreamRequest {
  url: string;
  headers: Record<string, string>;
  /** JSON. */
  body: string;
  /** For the whole exchange, a stream that still flows included. */
  timeoutMs: number;
  signal?: AbortSignal;
  /** Hears each new piece of the reply, exactly as it was sent. */
  onDelta?: (piece: string) => void;
}

/** A server may answer whole where a stream was asked for. */
export function isEventStream(contentType: string | null): boolean {
  return contentType?.toLowerCase().includes('text/event-stream') === true;
}

export function readWholeAnswer(text: string, onDelta?: (piece: string) => void): ChatResult {
  const result = unwrapOpenAiChatCompletion(parseJson(text));
  if (result.ok) onDelta?.(result.text);
  return result;
}
