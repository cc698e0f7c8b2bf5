/*
 * Serves the catalogue of micro-apps: listing and searching, opening one by its id, liking, and
 * paid creation. What a caller may see is put together anew on each request, from the finished
 * code works in jobs and from the shelf, and depends on the account behind the authorization
 * header. Likes sit in a map in memory that belongs to one call of catalog. Creation takes the
 * credits first and puts the app on the shelf only after that.
 */
import { randomBytes } from 'node:crypto';
import { type Context, Hono } from 'hono';
import type { Account } from '../accounts.ts';
import type { ListedApp } from '../app-shelf.ts';
import { asPayer, asUser, found, readBody, refuse } from '../http.ts';
import { isPublic, type Platform } from '../platform.ts';

const APPS = '/api/v1/mobile/apps';

/** What it takes to have an app built. */
const CREATION_PRICE = 50;
/** On top of that, by the plan on which the app lives. */
const HOSTING_PRICES = new Map<unknown, number>([
  ['shared_free', 0],
  ['private_monthly_light', 100],
  ['private_monthly_standard', 500],
  ['private_monthly_pro', 1000],
  ['private_yearly', 1000],
]);

const CATEGORIES = [
  { id: 'all', label: 'All', q: '' },
  { id: 'office', label: 'Work', q: 'Work' },
  { id: 'travel', label: 'Travel', q: 'travel' },
];

/** The micro-apps that people can open, those that they like, and those that they publish. */
export function catalog(platform: Platform): Hono {
  const service = new Hono();
  const { shelf, purses, jobs, publications } = platform;
  const favorites = new Map<string, Set<string>>();

  /** The finished apps that somebody has had made as a work. */
  const madeFor = ({ id: creator_user_id, username }: Account) =>
    jobs
      .of(username)
      .filter((job) => job.kind === 'code' && jobs.look(job).status === 'completed')
      .map(({ id, title, prompt }): ListedApp => {
        // The first 80 characters of the wish serve as the description in lists.
        const subtitle = prompt.slice(0, 80);
        return { app_id: `app_${id}`, title, subtitle, creator_user_id, is_private: true };
      });
  // The account's own finished works come first, then the shelf, from which a private app is let
  // through only for its creator. A guest has no works, so the first part is empty.
  const listFor = (account: Account | null) => [
    ...(account ? madeFor(account) : []),
    ...shelf.apps.filter(
      ({ is_private, creator_user_id }) => !is_private || creator_user_id === account?.id,
    ),
  ];
  /** An app whose work is published opens for everybody who has its link. */
  const publishedWith = (appId: string) => {
    // An app made as a work shares its id with the job: app_3f9c belongs to job_3f9c, and that is
    // the form in which a publication names its work. The publication is looked up on each
    // request, so an app stops opening this way as soon as isPublic no longer holds for it. The
    // maker's works are then searched through madeFor, which leaves out what isn't finished or
    // isn't code.
    const jobId = appId.replace('app_', 'job_');
    const work = publications.find((item) => item.jobId === jobId && isPublic(item));
    const maker = work && platform.accounts.find(work.username);
    return maker && madeFor(maker).find(({ app_id }) => app_id === appId);
  };
  // False for a guest, and for an account without a set, which is made only at its first like or
  // unlike.
  const isFavorite = (account: Account | null, { app_id }: ListedApp) =>
    !!account && !!favorites.get(account.id)?.has(app_id);

  const describe = (context: Context, account: Account | null, app: ListedApp) => {
    // cover and is_private are taken out so that neither goes to the client as it is; a cover
    // comes back as the address of its picture. The folder in cdn_url is the first two characters
    // after "app_": app_0a1b2c3d4e lies under /apps/0a/. The record is spread after the fixed
    // fields, so a field of the same name in it wins.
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

  service.get('/api/v1/mobile/market/categories', (context) =>
    found(context, { categories: CATEGORIES }),
  );

  service.get(APPS, (context) => {
    const { scope = 'featured', limit = '100', q = '' } = context.req.query();
    const account = platform.accounts.behind(context.req.header('authorization'));
    // Featured apps are open to guests; the other scopes compare with an account and make no sense
    // without one.
    if (scope !== 'featured' && !account) return refuse(context, 401, 'Sign in first');
    const belongs: Record<string, (app: ListedApp) => boolean> = {
      featured: ({ is_private }) => !is_private,
      mine: ({ creator_user_id }) => creator_user_id === account?.id,
      favorites: (app) => isFavorite(account, app),
    };
    const listed = listFor(account);
    // The platform also knows the apps that the phone has of its own: here only that they are liked.
    const others = [...((account && favorites.get(account.id)) ?? [])]
      .filter((id) => scope === 'favorites' && listed.every(({ app_id }) => app_id !== id))
      .map((app_id): ListedApp => publishedWith(app_id) ?? { app_id, title: app_id });
    // Liked ids that the list lacks stand in front, already freed of duplicates. The cut comes
    // last, so the limit counts matches and not apps looked through: with a limit of 2 and five
    // matches, the first two are sent. A scope such as "new" matches nothing and gives an empty
    // list, as does a limit that isn't a number.
    const items = [...others, ...listed]
      // Nothing is pinned here, and what was opened last is known to the device.
      .filter(belongs[scope] ?? (() => false))
      .filter(({ title, subtitle }) =>
        `${title} ${subtitle}`.toLowerCase().includes(q.trim().toLowerCase()),
      )
      .slice(0, Number(limit));
    return found(context, { items: items.map((app) => describe(context, account, app)) });
  });

  service.get(`${APPS}/:id`, async (context) => {
    await shelf.rest();
    const account = platform.accounts.behind(context.req.header('authorization'));
    const id = context.req.param('id');
    // The list is tried first, so a maker finds their own app even if it was never published. An
    // id that leads nowhere is answered with null and not with a refusal.
    const app = listFor(account).find(({ app_id }) => app_id === id) ?? publishedWith(id);
    return found(context, app ? describe(context, account, app) : null);
  });

  service.on(
    ['POST', 'DELETE'],
    `${APPS}/:id/favorite`,
    asUser(platform, (account, context) => {
      const id = context.req.param('id') ?? '';
      const liked = favorites.get(account.id) ?? new Set();
      // A new set has to go into the map, or the first like would be lost; for a set that is
      // already there this changes nothing. Liking twice or unliking twice ends in the same state
      // as once.
      favorites.set(account.id, liked);
      if (context.req.method === 'POST') liked.add(id);
      else liked.delete(id);
      return found(context, { app_id: id, is_favorite: liked.has(id) });
    }),
  );

  service.post(
    `${APPS}/create-and-publish`,
    asPayer(platform, async (account, context) => {
      const { name, prompt, hosting_plan, catalog_visibility, price_credits, price_usd } =
        await readBody(context);
      if (typeof name !== 'string' || !name.trim() || typeof prompt !== 'string') {
        return refuse(context, 422, 'A name and a wish are needed');
      }
      // No plan at all counts as shared_free. Its price is 0, which is valid, so the check below
      // asks for undefined and not for a falsy value.
      const hosting = HOSTING_PRICES.get(hosting_plan ?? 'shared_free');
      if (hosting === undefined) return refuse(context, 422, 'There is no such hosting plan');
      // Building and hosting are taken in one movement: private_monthly_light costs 50 + 100 =
      // 150. The checks of name, wish and plan stand before it, so a request refused there costs
      // nothing, and without enough credits no app comes into being.
      if (!purses.move(account, 'debit', CREATION_PRICE + hosting, 'app_creation')) {
        return refuse(context, 402, 'There are not enough credits');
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
      shelf.published.unshift(app);
      // Keeps the whole wish, of which the subtitle has only the beginning. The creation service
      // enters its code works in the same map, also by app id.
      shelf.built.set(app.app_id, prompt);
      return found(context, describe(context, account, app));
    }),
  );
  return service;
}
