import { type Context, Hono } from 'hono';
import { readBody } from '../http.ts';
import type { Platform } from '../platform.ts';

/** What micro-apps remember between two runs. All guests share one state an app. */
export function appState({ accounts }: Platform): Hono {
  const service = new Hono();
  const states = new Map<string, unknown>();

  const placeOf = (context: Context, tenant: unknown) => {
    const account = accounts.behind(context.req.header('authorization'));
    return JSON.stringify([tenant, account?.id ?? 'guest', context.req.param('id')]);
  };

  service.get('/v1/creation/apps/:id/state', (context) =>
    context.json({ state: states.get(placeOf(context, context.req.query('tenant_id'))) ?? null }),
  );

  service.post('/v1/creation/apps/:id/state', async (context) => {
    const { tenant_id, state_payload } = await readBody(context);
    states.set(placeOf(context, tenant_id), state_payload);
    return context.json({ ok: true });
  });
  return service;
}
