import { fieldOf, firstOf, textOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { type ChatFailure, type ChatResult, upstreamFailure } from './chat-result';
import { readReplyError } from './completion-reply';

/** Longer replies fail. */
export const SSE_MAX_CONTENT = 32_000;

/** One streamed reply, as far as it has come. */
export interface SseAccumulator {
  text: string;
  /** The last one that was named. */
  model: string | null;
  /** Why the reply ends here: the server broke it off, or it grew too long. */
  failure: ChatFailure | null;
}

interface SseChunk {
  /** Exactly as it was sent, with its blanks. */
  text: string;
  model: string | null;
  failure: ChatFailure | null;
}

export interface SseLimits {
  maxContent?: number;
}

interface SseReader {
  /**
   * Takes the next piece of the stream, which may end in the middle of a line. Returns the failure if the reply ends
   * with one.
   */
  push(text: string): ChatFailure | null;
  /** Once nothing more comes: the last line may lack its end. */
  finish(): ChatResult;
}

export function createSseAccumulator(): SseAccumulator {
  return { text: '', model: null, failure: null };
}

/** Reads a stream's text as it grows; `onDelta` hears each piece as soon as its line is whole. */
export function createSseReader(onDelta?: (piece: string) => void, limits?: SseLimits): SseReader {
  const reply = createSseAccumulator();
  const lines = createLineCutter((line) => {
    const piece = applySseLine(line, reply, limits);
    if (piece !== null) onDelta?.(piece);
  });
  return {
    push(text) {
      lines.push(text);
      return reply.failure;
    },
    finish() {
      lines.finish();
      if (reply.failure) return reply.failure;
      const text = reply.text.trim();
      return text ? { ok: true, text, model: reply.model } : upstreamFailure();
    },
  };
}

/** Hands over the lines of a text that comes in pieces, each as soon as it is whole. */
export function createLineCutter(onLine: (line: string) => void) {
  let unfinished = '';
  return {
    push(text: string): void {
      const lines = (unfinished + text).split('\n');
      unfinished = lines.pop() ?? '';
      for (const line of lines) onLine(line);
    },
    /** The last line may lack its end. */
    finish(): void {
      onLine(unfinished);
      unfinished = '';
    },
  };
}

/** The piece that the line adds, or null. A line that ends the reply sets its `failure`; none counts after it. */
export function applySseLine(
  line: string,
  reply: SseAccumulator,
  { maxContent = SSE_MAX_CONTENT }: SseLimits = {},
): string | null {
  const chunk = reply.failure ? null : takeSseData(line);
  if (!chunk) return null;
  reply.model = chunk.model ?? reply.model;
  reply.failure = chunk.failure;
  if (chunk.failure || chunk.text === '') return null;
  reply.text += chunk.text;
  if (reply.text.length <= maxContent) return chunk.text;
  reply.failure = upstreamFailure();
  return null;
}

/** Null for a line that carries no data. */
export function takeSseData(line: string): SseChunk | null {
  const chunk = eventDataOf(line);
  return chunk === undefined ? null : readOpenAiDelta(chunk);
}

/** What a line of any event stream carries; undefined for a line without data, and for the mark of the end. */
export function eventDataOf(line: string): unknown {
  const trimmed = line.trim();
  return trimmed.startsWith('data:') ? parseJson(trimmed.slice('data:'.length)) : undefined;
}

export function readOpenAiDelta(chunk: unknown): SseChunk {
  if (!isRecord(chunk)) return { text: '', model: null, failure: null };
  const choices = Array.isArray(chunk.choices) ? chunk.choices : [];
  return {
    text: choices.map(pieceOf).join(''),
    model: textOf(chunk, 'model'),
    failure: readReplyError(chunk.error),
  };
}

function pieceOf(choice: unknown): string {
  return (
    fieldOf(firstOf(choice, 'delta'), 'content', asPiece) ?? fieldOf(choice, 'text', asPiece) ?? ''
  );
}

function asPiece(value: unknown): string | null {
  return typeof value === 'string' && value !== '' ? value : null;
}
