/*
 * Tells the app at its start about versions, session and features, and takes in reports of events.
 * Modules, params and release come from a wish with defaults, while the rest of the start answer
 * is fixed except for the time and the session. The questions can be asked without signing in;
 * reporting events takes an account.
 */
import { Hono } from 'hono';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

/** What the app asks at its start, and the events that it reports. */
export function mobile(platform: Platform): Hono {
  const service = new Hono();
  const release: object = {
    latest: '1.0.0',
    minimum: '1.0.0',
    notes: ['Faster start'],
    announcement: 'More colors',
  };
  const wish = platform.wishes('mobile', { modules: {}, params: {}, release });

  service.get('/api/v1/mobile/bootstrap', (context) => {
    // Without an account behind the header the answer isn't a refusal but an anonymous session, so
    // the app can start before anybody signs in.
    const account = platform.accounts.behind(context.req.header('authorization'));
    const session = account
      ? { state: 'authenticated', display_name: account.displayName }
      : { state: 'anonymous' };
    return found(context, {
      minimum_client_version: '1.0.0',
      recommended_client_version: '1.0.0',
      maintenance: false,
      maintenance_message_key: null,
      config_revision: 'dev-1',
      server_time: new Date().toISOString(),
      session,
      features: { createLab: true, payments: true, aiChatLlm: true, imInbox: true },
      params: wish.params,
    });
  });

  service.get('/api/v1/mobile/modules', (context) => found(context, wish.modules));

  service.get('/api/v1/mobile/app/release', (context) => found(context, wish.release));

  service.post(
    '/api/v1/mobile/events',
    asUser(platform, async (_, context) => {
      const { events } = await readBody(context);
      // The body can hold anything, so the check for an array comes first. A batch is taken or
      // refused as a whole: 20 events pass, 21 don't.
      if (!Array.isArray(events) || events.length < 1 || events.length > 20) {
        return refuse(context, 422, 'One to twenty events');
      }
      // The events are only counted and not kept, so three sent are three accepted.
      return found(context, { accepted: events.length, dropped: 0 });
    }),
  );
  return service;
}
