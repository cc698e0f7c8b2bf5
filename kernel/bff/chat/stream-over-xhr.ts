import { closedResult } from './abort-link';
import {
  CHAT_ABORTED,
  type ChatResult,
  refusedResult,
  unconnectedFailure,
  upstreamFailure,
} from './chat-result';
import { createSseReader } from './event-lines';
import { type ChatStreamRequest, isEventStream, readWholeAnswer } from './stream-request';

/** Reads the text of an answer while it grows: on a phone the only way to hear of it early. Never rejects. */
export function requestChatStreamXhr({
  url,
  headers,
  body,
  timeoutMs,
  signal,
  onDelta,
}: ChatStreamRequest): Promise<ChatResult> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    const reader = createSseReader(onDelta);
    let read = 0;
    let isSettled = false;

    function settle(result: ChatResult): void {
      if (isSettled) return;
      isSettled = true;
      signal?.removeEventListener('abort', stop);
      resolve(result);
    }
    function leave(result: ChatResult): void {
      settle(result);
      request.abort();
    }
    const stop = () => leave(CHAT_ABORTED);
    const fail = () => settle(closedResult(signal) ?? unconnectedFailure());

    function readOn(): void {
      if (isSettled || !streams(request)) return;
      const text = request.responseText;
      const failure = reader.push(text.slice(read));
      read = text.length;
      if (failure) leave(failure);
    }

    // The phone gives out a growing text only when this is set before the request goes out.
    request.onprogress = readOn;
    request.onload = () => {
      if (isSettled) return;
      if (!isAccepted(request)) return settle(refusedResult(request.status));
      if (!streams(request)) return settle(readWholeAnswer(request.responseText, onDelta));
      readOn();
      if (!isSettled) settle(reader.finish());
    };
    request.onerror = fail;
    request.onabort = fail;
    request.ontimeout = () => settle(upstreamFailure());

    try {
      if (signal?.aborted) return settle(CHAT_ABORTED);
      request.open('POST', url);
      request.timeout = timeoutMs;
      // Don't use cookies: they would still be there after signing out.
      request.withCredentials = false;
      for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
      signal?.addEventListener('abort', stop);
      request.send(body);
    } catch {
      settle(upstreamFailure());
    }
  });
}

function isAccepted({ status }: XMLHttpRequest): boolean {
  return status >= 200 && status < 300;
}

function streams(request: XMLHttpRequest): boolean {
  return isAccepted(request) && isEventStream(request.getResponseHeader('content-type'));
}
