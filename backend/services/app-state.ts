/*
 * Stores one state per account, tenant and app in memory, and gives it back as it came. A later
 * save replaces the earlier one.
 */
import { Hono } from 'hono';
import { asUser, readBody } from '../http.ts';
import type { Platform } from '../platform.ts';

const PATH = '/v1/creation/apps/:id/state';

/** What micro-apps remember between two runs, for each account. */
export function appState(platform: Platform): Hono {
  const service = new Hono();
  const states = new Map<string, unknown>();
  // JSON keeps the borders between the names, which plain joining could blur. A missing tenant
  // becomes null in it, so saving and loading agree when both leave it out.
  const placeOf = (...names: unknown[]) => JSON.stringify(names);

  service.get(
    PATH,
    asUser(platform, ({ id }, context) => {
      const place = placeOf(id, context.req.query('tenant_id'), context.req.param('id'));
      return context.json({ state: states.get(place) ?? null });
    }),
  );

  service.post(
    PATH,
    asUser(platform, async ({ id }, context) => {
      const { tenant_id, state_payload } = await readBody(context);
      states.set(placeOf(id, tenant_id, context.req.param('id')), state_payload);
      return context.json({ ok: true });
    }),
  );
  return service;
}
