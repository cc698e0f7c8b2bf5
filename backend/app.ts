import { Hono } from 'hono';
import { Accounts } from './accounts.ts';
import { AppShelf } from './app-shelf.ts';
import { CreationJobs } from './creation-jobs.ts';
import { allowOrigins } from './cross-origin.ts';
import { giveFirstAnswers } from './first-answers.ts';
import { Orders } from './orders.ts';
import type { Service } from './platform.ts';
import { Purses } from './purses.ts';
import { account } from './services/account.ts';
import { ai } from './services/ai.ts';
import { appIncome } from './services/app-income.ts';
import { appState } from './services/app-state.ts';
import { appUse } from './services/app-use.ts';
import { assistantPlugins } from './services/assistant-plugins.ts';
import { assistantThreads } from './services/assistant-threads.ts';
import { auth } from './services/auth.ts';
import { cashiers } from './services/cashiers.ts';
import { catalog } from './services/catalog.ts';
import { checkin } from './services/checkin.ts';
import { creation } from './services/creation.ts';
import { credits } from './services/credits.ts';
import { discover } from './services/discover.ts';
import { feedback } from './services/feedback.ts';
import { health } from './services/health.ts';
import { home } from './services/home.ts';
import { inbox } from './services/inbox.ts';
import { intent } from './services/intent.ts';
import { mobile } from './services/mobile.ts';
import { notes } from './services/notes.ts';
import { orch } from './services/orch.ts';
import { orchTraces } from './services/orch-traces.ts';
import { payGateway } from './services/pay-gateway.ts';
import { pictures } from './services/pictures.ts';
import { prices } from './services/prices.ts';
import { profile } from './services/profile.ts';
import { publications } from './services/publications.ts';
import { recommendations } from './services/recommendations.ts';
import { runHost } from './services/run-host.ts';
import { samples } from './services/samples.ts';
import { site } from './services/site.ts';
import { social } from './services/social.ts';
import { sparks } from './services/sparks.ts';
import { studio } from './services/studio.ts';
import { today } from './services/today.ts';
import { wonderland } from './services/wonderland.ts';
import { workspace } from './services/workspace.ts';
import { createSwitchboard } from './switchboard.ts';

/**
 * Mounted in this order, all at the root: where two services answer the same method and path, the
 * earlier one wins.
 */
const SERVICES: Service[] = [
  account,
  ai,
  appIncome,
  appState,
  appUse,
  assistantPlugins,
  assistantThreads,
  auth,
  cashiers,
  catalog,
  checkin,
  creation,
  credits,
  discover,
  feedback,
  health,
  home,
  inbox,
  intent,
  mobile,
  notes,
  orch,
  orchTraces,
  payGateway,
  pictures,
  prices,
  profile,
  publications,
  recommendations,
  runHost,
  samples,
  site,
  social,
  sparks,
  studio,
  today,
  wonderland,
  workspace,
];

interface Backend {
  fetch(request: Request, env: object): Response | Promise<Response>;
}

/** The platform's stand-in. It remembers in memory, and forgets all at `POST /_test/reset`. */
export function createBackend(): Backend {
  // Both handlers below read this variable at each request, so a reset takes effect with the next
  // one. A request already under way ends on the platform it began with.
  let platform = createPlatform();
  const entrance = new Hono();
  entrance.use(allowOrigins);
  // Has to stand before the catch-all, which would otherwise hand the reset to the platform that
  // it is to replace.
  entrance.post('/_test/reset', (context) => {
    platform = createPlatform();
    return context.json({ ok: true });
  });
  // The inner app makes a context of its own, so it gets the raw request and the same `env`.
  entrance.all('*', (context) => platform.fetch(context.req.raw, context.env));
  return { fetch: (request, env) => entrance.fetch(request, env) };
}

/**
 * Each call makes a new switchboard, new stores and new service routes, so what one of these keeps
 * in its own instance starts afresh.
 */
function createPlatform(): Hono {
  const { routes, wishes, cutLines, obey } = createSwitchboard();
  const purses = new Purses(wishes);
  // One object for all services: what one of them adds to `publications` or `runs`, the others
  // see. `orders` holds the same purses that the services get.
  const platform = {
    wishes,
    accounts: new Accounts(wishes),
    shelf: new AppShelf(wishes),
    purses,
    orders: new Orders(purses),
    jobs: new CreationJobs(wishes),
    publications: [],
    runs: [],
  };
  const app = new Hono();
  app.route('/_test', routes);
  // Stands after the test routes, so that a request answered there passes none of these, and
  // before the services, so that theirs pass all three.
  app.use(cutLines, giveFirstAnswers(), obey);
  for (const service of SERVICES) app.route('/', service(platform));
  app.notFound((context) => context.json({ error: 'not found' }, 404));
  return app;
}
