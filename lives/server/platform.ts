/*
 * Holds the general answers of the server in two tables: one needs no session, the other gets the
 * account of whoever is signed in. The server searches the open table first. That is why a
 * refresh, whose access token may have expired, reaches its own entry and not the broad one for
 * `/auth/` below.
 */
import type { Answer, Asked } from '../world/line.ts';
import type { Server, Services } from './server.ts';

/** What whoever asks is told, signed in or not. */
export const FOR_ALL: readonly (readonly [RegExp, (asked: Asked, server: Server) => Answer])[] = [
  // The app compares the clocks by `server_time`.
  [
    /^GET .*\/mobile\/bootstrap$/,
    (_, { now }) => ({
      body: {
        minimum_client_version: '1.0.0',
        recommended_client_version: '1.0.0',
        maintenance: false,
        config_revision: 'r1',
        server_time: new Date(now()).toISOString(),
      },
    }),
  ],
  [
    /^POST .*\/mobile\/feedback$/,
    (_, { nextId }) => ({
      body: { ok: true, data: { reference: nextId('FB').replace('_', '-').toUpperCase() } },
    }),
  ],
  [
    /^POST .*\/auth\/refresh$/,
    ({ body }, { renew }) => {
      // Null for a token that is unknown or was expired, which becomes 401. A renewal adds a token
      // and leaves the old one good.
      const access_token = renew(body.refresh_token);
      return access_token
        ? { body: { ok: true, data: { access_token } } }
        : { status: 401, body: {} };
    },
  ],
];

export const FOR_USERS: Services = [
  [/^POST .*\/auth\//, () => ({ body: { ok: true } })],
  [
    /^GET .*\/credits\/balance$/,
    ({ account }) => ({ body: { balance: account.credits, currency: 'credits' } }),
  ],
  [
    /^GET .*\/lumekit\/membership$/,
    ({ account: { tier } }) => ({ body: { tier, period: tier === 'free' ? 'none' : 'monthly' } }),
  ],
  // Has a wish worded better, mostly.
  [
    /^POST \/v1\/chat\/completions$/,
    ({ body, server }) => {
      const wish = body.messages.at(-1).content;
      const take = server.random.below(5);
      // A take of 0, 1 or 2 is added to the wish, as in "rain, take 1". A higher one gives the
      // wish back unchanged.
      const content = take < 3 ? `${wish}, take ${take}` : wish;
      return { body: { choices: [{ message: { role: 'assistant', content } }] } };
    },
  ],
];
