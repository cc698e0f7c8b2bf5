import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import {
  askCatalogApps,
  CATALOG_SCOPES,
  type CatalogScope,
  withoutTwins,
} from '@/kernel/bff/catalog/catalog-api';
import { type CatalogApp, readCatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { listOf } from '@/kernel/net/fields';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createSharedList } from '@/kernel/session/shared-list';
import type { Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { filterAppsByQuery, mergeWithStarterApps, underPresentId } from './merge-starters';
import { markStar, markStarred, starMarks, withStarMark } from './star-marks';

type Apps = readonly CatalogApp[];

const FEATURED = 'featured';

/** What the server has told, by scope and search. All but the featured apps are an account's own. */
const lists = createSharedList<CatalogApp>({
  key: 'orvanta:catalog_snapshot',
  first: [FEATURED],
  freshMs: 30_000,
  isOwn: (id) => scopeOf(id) !== FEATURED,
  isKept: (id) => id === FEATURED,
  parse: (stored) => listOf(stored, [], readCatalogApp),
  async read(id) {
    const scope = scopeOf(id);
    const answer = await askCatalogApps(scope, queryOf(id));
    if (!answer.ok) return answer;
    return { ok: true, value: withoutTwins(answer.value.map(underPresentId), scope) };
  },
});

/**
 * For each list, what it was last shown as. Views get the same array until something changes, so that they are not
 * drawn again.
 */
const shown = new Map<string, { from: Apps; marks: unknown; apps: Apps }>();
const sources = new Map<string, Source<Apps | null>>();

export async function loadApps(scope: CatalogScope, query: string, force: boolean) {
  followStars();
  const answer = await lists.load(idOf(scope, query), { force });
  if (answer.ok && scope === 'favorites' && !query.trim()) markStarred(answer.value);
  return answer;
}

/** The apps of a scope, or the hits of a search in it, for a view by `useValue`. Asks no server. */
export function catalogApps(scope: CatalogScope, query = ''): Source<Apps | null> {
  const id = idOf(scope, query);
  const source = sources.get(id) ?? {
    get: () => (scope === FEATURED ? withStarters(id) : lists.get(id)),
    subscribe(listener) {
      const tell = () => listener(source.get());
      const ends = [lists.of(id).subscribe(tell)];
      if (scope === FEATURED) ends.push(starMarks.subscribe(tell));
      return () => {
        for (const end of ends) end();
      };
    },
  };
  sources.set(id, source);
  return source;
}

/** Apps whose star was removed. They may be in no other list any more, and Undo has to put them back. */
const unstarred = new Map<string, CatalogApp>();

/** A star that the server has confirmed, in every list that shows the app. */
export function noteFavorite(appId: string, favorite: boolean): void {
  followStars();
  const known = CATALOG_SCOPES.flatMap((scope) => catalogApps(scope).get() ?? []);
  const app = known.find((other) => other.appId === appId) ?? unstarred.get(appId);
  if (app && !favorite) unstarred.set(appId, app);
  markStar(appId, favorite);
  lists.change((apps, id) => {
    const isListed = apps.some((other) => other.appId === appId);
    if (scopeOf(id) === 'favorites' && isListed !== favorite) {
      if (!favorite) return apps.filter((other) => other.appId !== appId);
      // If no list knows the app, null drops this list, and the server is asked for it again. A view with search
      // results filters them by the search words itself.
      return app ? [{ ...app, favorite }, ...apps] : null;
    }
    if (!isListed) return apps;
    return apps.map((other) => (other.appId === appId ? { ...other, favorite } : other));
  });
}

/** What the server has just told of an app, in every list that shows it. */
export function noteApp(app: CatalogApp): void {
  lists.change((apps) =>
    apps.some(({ appId }) => appId === app.appId)
      ? apps.map((other) => (other.appId === app.appId ? app : other))
      : apps,
  );
}

/** The account has made an app: its own ones are asked for again, at once where a shelf may be showing them. */
export function noteOwnApp(): void {
  lists.change((apps, id) => (scopeOf(id) === 'mine' ? null : apps));
  if (lists.get('mine')) void loadApps('mine', '', false);
}

/** The featured apps are everybody's, the stars on them are not. */
const followStars = createOnce(() =>
  subscribeAccountChange(() => {
    starMarks.reset();
    unstarred.clear();
    lists.change((apps) => apps.map((app) => ({ ...app, favorite: false, pinned: false })));
    lists.change(() => null);
  }),
);

/** Before the server has sent a list, this returns the starter apps themselves. */
function withStarters(id: string): Apps {
  const from = lists.get(id) ?? lists.get(FEATURED) ?? getStarterApps();
  const marks = starMarks.get();
  const last = shown.get(id);
  if (last?.from === from && last.marks === marks) return last.apps;
  const starters = marks.size > 0 ? getStarterApps().map(withStarMark) : getStarterApps();
  const all = from === getStarterApps() ? starters : mergeWithStarterApps(from, starters);
  const query = queryOf(id);
  const apps = query ? filterAppsByQuery(all, query) : all;
  shown.set(id, { from, marks, apps });
  return apps;
}

function idOf(scope: CatalogScope, query: string): string {
  return query.trim() ? `${scope}?${query.trim()}` : scope;
}

function scopeOf(id: string): CatalogScope {
  return id.split('?', 1)[0] as CatalogScope;
}

function queryOf(id: string): string {
  return id.slice(scopeOf(id).length + 1);
}
