/*
 * Sends a chat request with fetch and turns whatever happens into a ChatResult. One linked signal
 * covers both the request and the reading of its body. An event stream is read piece by piece, any
 * other accepted answer as a whole.
 */
import { closedResult, isAbortError, linkAbortTimeout } from './abort-link';
import { type ChatResult, refusedResult, unconnectedFailure } from './chat-result';
import { readSseResponse } from './read-event-stream';
import { type ChatStreamRequest, isEventStream, readWholeAnswer } from './stream-request';

/** Where the platform streams the body of an answer. Never rejects. */
export async function requestChatStreamFetch(request: ChatStreamRequest): Promise<ChatResult> {
  const { url, headers, body, timeoutMs, signal, onDelta } = request;
  const link = linkAbortTimeout(signal, timeoutMs);
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers,
      body,
      signal: link.signal,
      credentials: 'omit',
    });
    const { status } = response;
    if (status < 200 || status > 299) return refusedResult(status);
    // The awaits keep the reading inside the `try`. Without them the link would be disposed of
    // while the body still comes in, and a failed read would slip past the `catch`.
    return isEventStream(response.headers.get('content-type'))
      ? await readSseResponse(response, { onDelta, signal, timeoutSignal: link.signal })
      : readWholeAnswer(await response.text(), onDelta);
  } catch (error) {
    const closed = closedResult(signal, link.signal);
    return closed ?? unconnectedFailure(isAbortError(error) ? null : error);
  } finally {
    link.dispose();
  }
}
