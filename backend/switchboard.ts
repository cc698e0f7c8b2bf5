import { type Context, Hono, type MiddlewareHandler } from 'hono';
import { refuse } from './http.ts';
import type { Wishes } from './wishes.ts';

export interface Received {
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string | undefined>;
  body: string;
}

interface Refusal {
  path: string;
  /** Left out, requests of any method count. */
  method?: string;
  status: number;
  body?: unknown;
}

const KEPT_REQUESTS = 500;

/** How a test steers the stand-in, and asks what it received. */
export function createSwitchboard() {
  const records = new Map<string, object>();
  const wishes: Wishes = (name, unasked) => {
    records.set(name, unasked);
    return unasked;
  };
  const received: Received[] = [];
  const wish = wishes('requests', { delayMs: 0, refuse: [] as Refusal[], cut: [] as string[] });
  const routes = new Hono();

  routes.post('/steer', async (context) => {
    const asked = await context.req.json<Record<string, object>>();
    for (const [name, changes] of Object.entries(asked)) {
      const record = records.get(name) ?? {};
      const unknown = Object.keys(changes).find((key) => !(key in record));
      if (unknown) return refuse(context, 400, `Nothing follows the wish ${name}.${unknown}`);
      Object.assign(record, changes);
    }
    return context.json({ ok: true });
  });

  routes.get('/received', (context) => {
    const path = context.req.query('path');
    return context.json(received.filter((request) => !path || request.path === path));
  });
  return { routes, wishes, cutLines: cutLines(wish), obey: obeyWishes(wish, received) };
}

/** In `requests.cut` stand the paths where the connection breaks the next time, after the service has acted. */
function cutLines(wish: { cut: string[] }): MiddlewareHandler {
  return async (context, next) => {
    await next();
    const at = wish.cut.indexOf(context.req.path);
    if (at < 0) return;
    wish.cut.splice(at, 1);
    context.env.incoming.socket.destroy();
  };
}

/** What holds for every service: `requests.delayMs`, and the next answers to a path in `requests.refuse`. */
function obeyWishes(
  wish: { delayMs: number; refuse: Refusal[] },
  received: Received[],
): MiddlewareHandler {
  return async (context, next) => {
    received.push(await noteRequest(context));
    if (received.length > KEPT_REQUESTS) received.shift();
    if (wish.delayMs) await new Promise((done) => setTimeout(done, wish.delayMs));
    const { path: asked, method: way } = context.req;
    const at = wish.refuse.findIndex(
      ({ path, method = way }) => path === asked && method.toUpperCase() === way,
    );
    const refusal = at < 0 ? undefined : wish.refuse.splice(at, 1)[0];
    if (refusal) {
      return Response.json(refusal.body ?? { error: 'refused' }, { status: refusal.status });
    }
    await next();
  };
}

async function noteRequest(context: Context): Promise<Received> {
  return {
    method: context.req.method,
    path: context.req.path,
    query: context.req.query(),
    headers: context.req.header(),
    // Not as a text: that would spoil a file for the service that reads it after this.
    body: new TextDecoder().decode(await context.req.arrayBuffer()),
  };
}
