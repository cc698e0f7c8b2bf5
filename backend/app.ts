import { Hono } from 'hono';
import { Accounts } from './accounts.ts';
import { allowOrigins } from './cross-origin.ts';
import { account } from './services/account.ts';
import { auth } from './services/auth.ts';
import { cashiers } from './services/cashiers.ts';
import { health } from './services/health.ts';
import { mobile } from './services/mobile.ts';
import { pictures } from './services/pictures.ts';
import { social } from './services/social.ts';
import { createSwitchboard, type Steering } from './switchboard.ts';

export interface Backend {
  fetch(request: Request): Response | Promise<Response>;
}

/** The platform's stand-in. It remembers in memory, and forgets all at `POST /_test/reset`. */
export function createBackend(): Backend {
  let platform = createPlatform();
  const entrance = new Hono();
  entrance.use(allowOrigins);
  entrance.post('/_test/reset', (context) => {
    platform = createPlatform();
    return context.json({ ok: true });
  });
  entrance.all('*', (context) => platform.fetch(context.req.raw));
  return { fetch: (request) => entrance.fetch(request) };
}

function createPlatform(): Hono {
  const accounts = new Accounts();
  const steering: Steering = { accounts, modules: {}, delayMs: 0, refusals: [], received: [] };
  const switchboard = createSwitchboard(steering);
  const app = new Hono();
  app.route('/_test', switchboard.routes);
  app.use(switchboard.obey);
  for (const service of [
    health(),
    pictures(),
    auth(accounts),
    account(accounts),
    social(accounts),
    mobile(accounts, steering.modules),
    cashiers(),
  ]) {
    app.route('/', service);
  }
  app.notFound((context) => context.json({ error: 'not found' }, 404));
  return app;
}
