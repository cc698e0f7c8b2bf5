/*
 * Carries out the app's requests with Node's fetch and brings the answers back through the engine.
 * The older way reports by events under the request's id: the response, then its text piece by
 * piece, then the completion. The newer way fills a response object that is passed in, to be read
 * once start has resolved.
 */
import type { Engine } from './engine.ts';
import { Emitter } from './native-module.ts';

interface Init {
  method: string;
  headers: [name: string, value: string][];
}

/** Both ways in which the app asks the network: `fetch`, and the older one, which gives out an answer while it grows. */
export function createNetwork(engine: Engine) {
  async function sendRequest(
    method: string,
    url: string,
    id: number,
    headers: Init['headers'],
    { string: body }: { string?: string },
    _type: string,
    isIncremental: boolean,
  ) {
    try {
      const answer = await fetch(url, { method, headers, body });
      const heads = Object.fromEntries(answer.headers);
      engine.tell('didReceiveNetworkResponse', [id, answer.status, heads, answer.url]);
      const decoder = new TextDecoder();
      for await (const piece of answer.body ?? []) {
        // A character can be split between two pieces; streaming holds its first bytes back until
        // the rest arrives.
        const text = decoder.decode(piece, { stream: true });
        const event = isIncremental ? 'didReceiveNetworkIncrementalData' : 'didReceiveNetworkData';
        engine.tell(event, [id, text, 0, -1]);
      }
      engine.tell('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      // A failure, even midway through the body, is told as a completion with the error's text.
      engine.tell('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  class NativeRequest {
    private readonly stop = new AbortController();
    private readonly response: NativeResponse;

    constructor(response: NativeResponse) {
      this.response = response;
    }

    async start(url: string, { method, headers }: Init, body: Uint8Array<ArrayBuffer> | null) {
      const { signal } = this.stop;
      // If the app ends first, this never settles and the response stays as it was.
      this.response.answer = await engine.answer(fetch(url, { method, headers, body, signal }));
    }

    cancel() {
      this.stop.abort();
    }
  }

  return {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    Networking: { sendRequest },
  };
}

class NativeResponse extends Emitter {
  /**
   * Until start fills it in, the status is 0 and there are no headers.
   */
  answer = Response.error();

  get _rawHeaders() {
    return [...this.answer.headers];
  }
  get status() {
    return this.answer.status;
  }
  text() {
    return this.answer.text();
  }
}
