import { isAbortError } from '@/kernel/bff/chat/abort-link';
import {
  CHAT_ABORTED,
  type ChatFailure,
  type ChatPort,
  refusedResult,
  upstreamFailure,
} from '@/kernel/bff/chat/chat-result';
import { unwrapOpenAiChatCompletion } from '@/kernel/bff/chat/completion-reply';
import { readSseResponse } from '@/kernel/bff/chat/read-event-stream';
import { isEventStream, readWholeAnswer } from '@/kernel/bff/chat/stream-request';
import { parseJson } from '@/kernel/net/parse-json';

type HeadersGiven = ConstructorParameters<typeof Headers>[0];

export interface HttpChatPortOptions {
  /** The whole address. */
  url: string;
  /** In place of the platform's. */
  fetch?: typeof fetch;
  /** A function is asked anew for every request. */
  headers?: HeadersGiven | (() => HeadersGiven | Promise<HeadersGiven>);
  model?: string;
  /** What a user reads who is not let in. */
  unauthorizedError?: string;
}

/** Asks any endpoint that speaks chat completions. It streams when its caller wants to hear the pieces. */
export function createHttpChatPort({
  url,
  fetch: ask = fetch,
  headers: given,
  model,
  unauthorizedError,
}: HttpChatPortOptions): ChatPort {
  const address = url.trim();

  async function refusal(response: Response): Promise<ChatFailure> {
    const answer = unwrapOpenAiChatCompletion(parseJson(await response.text()));
    const isUnauthorized = response.status === 401;
    const error = (isUnauthorized && unauthorizedError) || (!answer.ok && answer.error);
    return { ...refusedResult(response.status), ...(error && { error }) };
  }

  return {
    async send(messages, { signal, onDelta }) {
      if (address === '') return { ok: false, retryable: false, reason: 'upstream' };
      try {
        const headers = new Headers({
          Accept: 'application/json',
          'Content-Type': 'application/json',
        });
        const own = new Headers(typeof given === 'function' ? await given() : given);
        own.forEach((value, name) => {
          headers.set(name, value);
        });
        if (onDelta) headers.set('Accept', 'text/event-stream');
        const response = await ask(address, {
          method: 'POST',
          headers,
          body: JSON.stringify({
            messages,
            stream: onDelta !== undefined,
            ...(model && { model }),
          }),
          signal,
        });
        if (!response.ok) return await refusal(response);
        // The server may answer in one piece although a stream was requested, so look at what really came.
        return isEventStream(response.headers.get('content-type'))
          ? await readSseResponse(response, { onDelta, signal })
          : readWholeAnswer(await response.text(), onDelta);
      } catch (error) {
        return signal?.aborted || isAbortError(error) ? CHAT_ABORTED : upstreamFailure(error);
      }
    },
  };
}
