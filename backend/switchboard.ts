import { type Context, Hono, type MiddlewareHandler } from 'hono';
import type { Accounts } from './accounts.ts';

export interface Received {
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string | undefined>;
  body: string;
}

/** The next request to the path gets this answer. */
interface Refusal {
  path: string;
  status: number;
  body?: unknown;
}

interface Wishes {
  delayMs?: number;
  tokenLifeSeconds?: number;
  modules?: Record<string, unknown>;
  refuse?: Refusal;
}

export interface Steering {
  accounts: Accounts;
  modules: Record<string, unknown>;
  delayMs: number;
  refusals: Refusal[];
  received: Received[];
}

const KEPT_REQUESTS = 500;

/** How a test steers the stand-in: slow it down, make it refuse, and ask what it received. */
export function createSwitchboard(steering: Steering) {
  return { routes: steeringRoutes(steering), obey: obeySteering(steering) };
}

function steeringRoutes(steering: Steering): Hono {
  const routes = new Hono();
  routes.post('/steer', async (context) => {
    const { delayMs, tokenLifeSeconds, modules, refuse } = await context.req.json<Wishes>();
    if (delayMs !== undefined) steering.delayMs = delayMs;
    if (tokenLifeSeconds !== undefined) steering.accounts.tokenLifeSeconds = tokenLifeSeconds;
    if (modules !== undefined) Object.assign(steering.modules, modules);
    if (refuse !== undefined) steering.refusals.push(refuse);
    return context.json({ ok: true });
  });
  routes.get('/received', (context) => {
    const path = context.req.query('path');
    return context.json(steering.received.filter((request) => !path || request.path === path));
  });
  return routes;
}

function obeySteering(steering: Steering): MiddlewareHandler {
  return async (context, next) => {
    steering.received.push(await noteRequest(context));
    if (steering.received.length > KEPT_REQUESTS) steering.received.shift();
    if (steering.delayMs) await new Promise((done) => setTimeout(done, steering.delayMs));
    const at = steering.refusals.findIndex((refusal) => refusal.path === context.req.path);
    const refusal = at < 0 ? undefined : steering.refusals.splice(at, 1)[0];
    if (!refusal) return next();
    return Response.json(refusal.body ?? { error: 'refused' }, { status: refusal.status });
  };
}

async function noteRequest(context: Context): Promise<Received> {
  return {
    method: context.req.method,
    path: context.req.path,
    query: context.req.query(),
    headers: context.req.header(),
    body: await context.req.text(),
  };
}
