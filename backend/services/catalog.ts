import { randomBytes } from 'node:crypto';
import { type Context, Hono } from 'hono';
import type { Account } from '../accounts.ts';
import { BRIDGE_APP_ID } from '../bridge-page.ts';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

const APPS = '/api/v1/mobile/apps';

interface ListedApp {
  app_id: string;
  title: string;
  subtitle?: string;
  kind_label?: string;
  domain_label?: string;
  /** Of the picture that stands for it. */
  cover?: string;
  availability?: 'available' | 'unavailable' | 'update_required';
  /** Null for an app that has no page yet. */
  cdn_url?: string | null;
  price_credits?: number;
  price_usd?: number;
  creator_user_id?: string;
  updated_at?: string;
  /** Only its maker sees it. */
  is_private?: boolean;
}

const LISTED: ListedApp[] = [
  {
    app_id: 'app_0a1b2c3d4e',
    title: 'Tip Splitter',
    subtitle: 'Split a bill',
    domain_label: 'Finance',
    cover: 'tips',
    price_credits: 300,
    creator_user_id: 'u-ana',
  },
  {
    app_id: 'app_5f6a7b8c9d',
    title: 'Balcony Garden',
    subtitle: 'What to water, and when',
    domain_label: 'Home',
    cover: 'garden',
    creator_user_id: 'u-ben',
  },
  {
    app_id: 'app_2d3e4f5a6b',
    title: 'Night Sky Log',
    subtitle: 'Note what you saw',
    domain_label: 'Learning',
    cover: 'sky',
    availability: 'unavailable',
    creator_user_id: 'u-ben',
  },
  {
    app_id: BRIDGE_APP_ID,
    title: 'Bridge Check',
    subtitle: 'What the app does for its pages',
    domain_label: 'Productivity',
    creator_user_id: 'u-ben',
  },
];

/** The micro-apps that people can open, those that they like, and those that they publish. */
export function catalog(platform: Platform): Hono {
  const service = new Hono();
  // A test lists its own apps before the others; `delayMs` holds up the answers about single ones.
  const wish = platform.wishes('catalog', { apps: [] as ListedApp[], delayMs: 0 });
  const published: ListedApp[] = [];
  const favorites = new Map<string, Set<string>>();

  const listFor = (account: Account | null) =>
    [...wish.apps, ...published, ...LISTED].filter(
      ({ is_private, creator_user_id }) => !is_private || creator_user_id === account?.id,
    );
  const isFavorite = (account: Account | null, { app_id }: ListedApp) =>
    !!account && !!favorites.get(account.id)?.has(app_id);

  const describe = (context: Context, account: Account | null, app: ListedApp) => {
    const { cover, is_private, ...record } = app;
    return {
      kind_label: 'App',
      availability: 'available',
      cdn_url: `/apps/${app.app_id.slice(4, 6)}/${app.app_id}/v1/index.html`,
      ...record,
      ...(cover && { icon_url: `${new URL(context.req.url).origin}/covers/${cover}.png` }),
      is_favorite: isFavorite(account, app),
    };
  };

  service.get(APPS, (context) => {
    const { scope = 'featured', limit = '100', q = '' } = context.req.query();
    const account = platform.accounts.behind(context.req.header('authorization'));
    if (scope !== 'featured' && !account) return refuse(context, 401, 'Sign in first');
    const belongs: Record<string, (app: ListedApp) => boolean> = {
      featured: ({ is_private }) => !is_private,
      mine: ({ creator_user_id }) => creator_user_id === account?.id,
      favorites: (app) => isFavorite(account, app),
    };
    const items = listFor(account)
      // Nothing is pinned here, and what was opened last is known to the device.
      .filter(belongs[scope] ?? (() => false))
      .filter(({ title, subtitle }) =>
        `${title} ${subtitle}`.toLowerCase().includes(q.trim().toLowerCase()),
      )
      .slice(0, Number(limit));
    return found(context, { items: items.map((app) => describe(context, account, app)) });
  });

  service.get(`${APPS}/:id`, async (context) => {
    if (wish.delayMs) await new Promise((done) => setTimeout(done, wish.delayMs));
    const account = platform.accounts.behind(context.req.header('authorization'));
    const app = listFor(account).find(({ app_id }) => app_id === context.req.param('id'));
    return found(context, app ? describe(context, account, app) : null);
  });

  service.on(
    ['POST', 'DELETE'],
    `${APPS}/:id/favorite`,
    asUser(platform, (account, context) => {
      const id = context.req.param('id') ?? '';
      const liked = favorites.get(account.id) ?? new Set();
      favorites.set(account.id, liked);
      if (context.req.method === 'POST') liked.add(id);
      else liked.delete(id);
      return found(context, { app_id: id, is_favorite: liked.has(id) });
    }),
  );

  service.post(
    `${APPS}/create-and-publish`,
    asUser(platform, async (account, context) => {
      const { name, prompt, catalog_visibility, price_credits, price_usd } =
        await readBody(context);
      if (typeof name !== 'string' || !name.trim() || typeof prompt !== 'string') {
        return refuse(context, 422, 'A name and a wish are needed');
      }
      const app: ListedApp = {
        app_id: `app_${randomBytes(5).toString('hex')}`,
        title: name.trim(),
        subtitle: prompt.slice(0, 80),
        domain_label: 'Productivity',
        price_credits: Number(price_credits ?? 0),
        price_usd: Number(price_usd ?? 0),
        creator_user_id: account.id,
        updated_at: new Date().toISOString(),
        is_private: catalog_visibility === 'private',
      };
      published.unshift(app);
      return found(context, describe(context, account, app));
    }),
  );
  return service;
}
