import { CHAT_ABORTED, type ChatFailure, upstreamFailure } from './chat-result';

interface AbortLink {
  signal: AbortSignal;
  /** Once the request is over, however it ended. */
  dispose(): void;
}

/** A signal that fires with the caller's, or when the time is up. */
export function linkAbortTimeout(parent: AbortSignal | undefined, timeoutMs: number): AbortLink {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, timeoutMs);
  if (parent?.aborted) abort();
  else parent?.addEventListener('abort', abort);
  return {
    signal: controller.signal,
    dispose() {
      clearTimeout(timer);
      parent?.removeEventListener('abort', abort);
    },
  };
}

/** What a fired signal stands for. The caller's counts first: a stop is never told as a time-out. */
export function closedResult(
  signal?: AbortSignal,
  timeoutSignal?: AbortSignal,
): ChatFailure | undefined {
  if (signal?.aborted) return CHAT_ABORTED;
  return timeoutSignal?.aborted ? upstreamFailure() : undefined;
}

export function isAbortError(error: unknown): boolean {
  // A browser's own exception is not everywhere an `Error`.
  return typeof error === 'object' && (error as Error | null)?.name === 'AbortError';
}
