import { closedResult, isAbortError } from './abort-link';
import { type ChatResult, upstreamFailure } from './chat-result';
import { createSseReader, type SseLimits } from './event-lines';

interface ReadOptions extends SseLimits {
  onDelta?: (piece: string) => void;
  /** The caller's. */
  signal?: AbortSignal;
  timeoutSignal?: AbortSignal;
}

/** Reads a streamed body that is there already: its text comes in one piece. */
export function finishSseText(
  text: string,
  onDelta?: (piece: string) => void,
  limits?: SseLimits,
): ChatResult {
  const reader = createSseReader(undefined, limits);
  reader.push(text);
  const result = reader.finish();
  if (result.ok) onDelta?.(result.text);
  return result;
}

/** Reads a reply while it streams in. Throws what neither a signal nor an abort explains. */
export async function readSseResponse(
  response: Response,
  { onDelta, signal, timeoutSignal, ...limits }: ReadOptions = {},
): Promise<ChatResult> {
  const body = response.body?.getReader?.();
  if (!body) return finishSseText(await response.text(), onDelta, limits);
  const reader = createSseReader(onDelta, limits);
  // One decoder for all chunks, because a character may be split between two of them.
  const decoder = new TextDecoder();
  try {
    while (true) {
      const closed = closedResult(signal, timeoutSignal);
      if (closed) return closed;
      const { done, value } = await body.read();
      if (done) break;
      const failure = reader.push(decoder.decode(value, { stream: true }));
      if (failure) return failure;
    }
    reader.push(decoder.decode());
    return reader.finish();
  } catch (error) {
    const closed = closedResult(signal, timeoutSignal);
    if (closed) return closed;
    if (isAbortError(error)) return upstreamFailure();
    throw error;
  } finally {
    // Frees the connection of a reply that was left early. Not waited for: the server may hang.
    body.cancel().catch(() => undefined);
  }
}
