/*
 * Serves the messages of the signed-in user, which are put together from a fixed list and those
 * that a wish adds. Nothing is stored, so whether a message counts as read doesn't change through
 * this route.
 */
import { Hono } from 'hono';
import { asUser, found } from '../http.ts';
import type { Platform } from '../platform.ts';

const DAY_MS = 86_400_000;

/** What waits for Ana; nobody has written to the others yet. */
const MESSAGES = [
  {
    id: 'm1',
    category: 'agent',
    title: 'Your song is ready',
    body: 'Night song is finished',
    job_id: 'job_a1',
    read: false,
  },
  {
    id: 'm2',
    category: 'mention',
    title: 'Mira liked your poster',
    body: 'See what else is new',
    action_route: '/explore',
    read: true,
  },
  {
    id: 'm3',
    category: 'system',
    title: 'Tip Splitter has news',
    body: 'It now splits by share',
    app_id: 'app_0a1b2c3d4e',
    read: false,
  },
  {
    id: 'm4',
    category: 'system',
    title: 'Your week',
    body: 'Three works, two notes',
    read: false,
  },
];

/** The bell in the header. */
export function inbox(platform: Platform): Hono {
  const service = new Hono();
  const startedAt = Date.now();
  // On top of Ana's.
  const wish = platform.wishes('inbox', { messages: [] as object[] });

  service.get(
    '/v1/inbox',
    asUser(platform, ({ username }, context) => {
      // The place in the list is the age in days: m1 dates from one day before the start of the
      // service, m4 from four. New messages therefore belong at the top.
      const held = MESSAGES.map((message, daysAgo) => ({
        ...message,
        created_at: new Date(startedAt - (daysAgo + 1) * DAY_MS).toISOString(),
      }));
      // Wished messages come first and go out as they are, without a date being added. The limit
      // counts both together, so a small one can leave out the fixed messages.
      const items = username === 'ana' ? [...wish.messages, ...held] : [];
      return found(context, { items: items.slice(0, Number(context.req.query('limit') ?? 50)) });
    }),
  );
  return service;
}
