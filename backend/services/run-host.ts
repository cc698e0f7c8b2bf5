import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { appPage, consumeFailedPage } from '../app-page.ts';
import { BRIDGE_APP_ID, bridgePage } from '../bridge-page.ts';
import { asUser, found, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import { pageForWish, SAMPLE_APPS } from '../sample-apps.ts';

const EXCHANGE_LIFE_MS = 60_000;
const LOGO =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><rect width="24" height="24" rx="6" fill="#6d5ce7"/><path d="m7 12 4 4 7-8" fill="none" stroke="#fff" stroke-width="2.5"/></svg>';

interface Exchange {
  user: string;
  expiresAt: number;
  /** What the form must say, word for word. */
  bound: Record<string, string | undefined>;
}

/** Serves the pages of micro-apps, and signs their users in there. */
export function runHost(platform: Platform): Hono {
  const service = new Hono();
  const wish = platform.wishes('runHost', { delisted: ['demo.retired'], refusesSessions: false });
  const exchanges = new Map<string, Exchange>();

  const showApp = (context: Context) => {
    const appId = context.req.param('appId') ?? '';
    if (appId === BRIDGE_APP_ID) return context.html(bridgePage());
    const wish = platform.shelf.built.get(appId);
    const own = wish ? pageForWish(wish) : SAMPLE_APPS.get(appId);
    return context.html(own ?? appPage({ appId }));
  };
  service.get('/run/:appId', showApp);
  service.get('/apps/:shard/:appId/:version/index.html', showApp);
  service.get('/official/:category/:appId/:version/index.html', showApp);
  service.get('/apps/:shard/:appId/media/logo.svg', (context) =>
    context.body(LOGO, 200, { 'content-type': 'image/svg+xml' }),
  );

  service.get('/mobile/runtime/spec', (context) =>
    wish.delisted.includes(context.req.query('app_id') ?? '')
      ? context.json({ message: 'This app was delisted' }, 410)
      : context.json({ runtime: 'a2ui.runtime.v1' }),
  );

  service.post(
    '/api/v1/mobile/session-exchanges',
    asUser(platform, async (account, context) => {
      const { origin } = new URL(context.req.url);
      const { app_id, installation_key, runtime_instance_id, ...asked } = await readTexts(context);
      if (!app_id || !installation_key || !runtime_instance_id || asked.host_audience !== origin) {
        return refuse(context, 422, 'No session can be exchanged for that');
      }
      const exchangeId = `ex_${randomUUID()}`;
      const proof = `pf_${randomUUID()}`;
      const expiresAt = Date.now() + EXCHANGE_LIFE_MS;
      exchanges.set(exchangeId, {
        user: account.displayName ?? account.username,
        expiresAt,
        bound: { proof, installation_key, runtime_instance_id, app_id },
      });
      return found(context, {
        exchange_id: exchangeId,
        proof,
        expires_at: new Date(expiresAt).toISOString(),
        consume_url: `${origin}/mobile/session/consume`,
        run_path: `/run/${app_id}`,
      });
    }),
  );

  service.post('/mobile/session/consume', async (context) => {
    const form = new URLSearchParams(await context.req.text());
    const exchangeId = form.get('exchange_id') ?? '';
    const exchange = exchanges.get(exchangeId);
    // Each exchange works only once, whatever comes of it.
    exchanges.delete(exchangeId);
    const fits =
      exchange &&
      exchange.expiresAt > Date.now() &&
      Object.entries(exchange.bound).every(([name, value]) => form.get(name) === value) &&
      form.get('protocol_version')?.startsWith('a2ui.runtime') &&
      /^rtc_[0-9a-f]{64}$/.test(form.get('challenge') ?? '');
    if (!fits || wish.refusesSessions) return context.html(consumeFailedPage(), 403);
    return context.html(appPage({ appId: form.get('app_id') ?? '', user: exchange.user }));
  });
  return service;
}
