import { Hono } from 'hono';
import type { Accounts } from '../accounts.ts';
import { refuse } from '../http.ts';

/** What the app asks at its start, and the events that it reports. */
export function mobile(accounts: Accounts, configuration: Record<string, unknown>): Hono {
  const service = new Hono();

  service.get('/api/v1/mobile/bootstrap', (context) => {
    const account = accounts.behind(context.req.header('authorization'));
    const session = account
      ? { state: 'authenticated', display_name: account.displayName }
      : { state: 'anonymous' };
    return context.json({
      ok: true,
      data: {
        minimum_client_version: '1.0.0',
        recommended_client_version: '1.0.0',
        maintenance: false,
        maintenance_message_key: null,
        config_revision: 'dev-1',
        server_time: new Date().toISOString(),
        session,
        features: { createLab: true, payments: true, aiChatLlm: true, imInbox: true },
        params: {},
      },
    });
  });

  service.get('/api/v1/mobile/modules', (context) =>
    context.json({ ok: true, data: configuration }),
  );

  service.post('/api/v1/mobile/events', async (context) => {
    if (!accounts.behind(context.req.header('authorization'))) {
      return refuse(context, 401, 'Sign in first');
    }
    const { events } = await context.req.json<{ events?: unknown }>();
    if (!Array.isArray(events) || events.length < 1 || events.length > 20) {
      return refuse(context, 422, 'One to twenty events');
    }
    return context.json({ ok: true, data: { accepted: events.length, dropped: 0 } });
  });
  return service;
}
