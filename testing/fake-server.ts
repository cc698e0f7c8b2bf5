interface Answer {
  status?: number;
  /** Sent as JSON. */
  body?: unknown;
  /** A page, in place of `body`. */
  html?: string;
  /** Where a redirect has led, when the answer comes from there. */
  url?: string;
  headers?: Record<string, string>;
}

interface Received {
  method: string;
  /** With its query. */
  path: string;
  headers: Record<string, string>;
  body: unknown;
}

type Responder = (request: Received) => Answer | Promise<Answer>;

/** The platform in every unit test. Each test finds it out of reach, until it gives it answers. */
export const server = {
  /** The answers by path, with its query or for any query. */
  responders: new Map<string, Responder>(),
  received: [] as Received[],
  answer(path: string, body: unknown, status = 200): void {
    server.responders.set(path, () => ({ status, body }));
  },
  reset(): void {
    server.responders.clear();
    server.received = [];
  },
};

/** Stands in for `fetch`. */
export async function askFakeServer(address: string, init: RequestInit = {}) {
  const { pathname, search } = new URL(address);
  const path = pathname + search;
  const { method = 'GET', headers = {}, body = null } = init;
  const request = {
    method,
    path,
    headers: headers as Record<string, string>,
    body: typeof body === 'string' ? JSON.parse(body) : body,
  };
  server.received.push(request);
  const respond = server.responders.get(path) ?? server.responders.get(pathname);
  if (!respond) throw new TypeError('Network request failed');
  const {
    status = 200,
    body: answered,
    html,
    url = address,
    headers: sent,
  } = await respond(request);
  const text = html ?? JSON.stringify(answered);
  return { status, url, headers: new Headers(sent), text: async () => text };
}
