/*
 * Lists the catalog's apps, looks one up, changes a favorite and publishes a new app. Each call
 * pairs a request with a reader that unwraps the body and gives catalog types, or null when the
 * body doesn't hold what was expected. `fetchCatalogApp` and `sendFavorite` flatten every failure
 * to null, while the other calls hand on the whole `Result`, so that their callers can see what
 * went wrong.
 */
import { isPublicAppId } from '@/kernel/env/app-id';
import { ask, askAsUser } from '@/kernel/net/ask';
import { unwrapData } from '@/kernel/net/envelope';
import { fieldOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { hasAnyKey, isRecord } from '@/kernel/net/values';
import { type CatalogApp, readAppId, readCatalogApp } from './catalog-app';

export const CATALOG_PATH = '/api/v1/mobile/apps';
export const CATALOG_SCOPES = ['featured', 'mine', 'favorites', 'recent', 'pinned'] as const;
export type CatalogScope = (typeof CATALOG_SCOPES)[number];

export const CATALOG_PAGE_SIZE = 100;
const LIST_TIMEOUT_MS = 8000;
/** An app is built before the answer comes. */
const BUILD_TIMEOUT_MS = 60_000;

export interface FavoritePreference {
  appId: string;
  favorite: boolean;
  pinned: boolean;
}

export interface NewMicroApp {
  name: string;
  prompt: string;
  domain?: string | null;
  templateId?: string;
  theme?: string | null;
  creatorUserId?: string;
  catalogVisibility?: string | null;
  priceCredits?: number;
  priceUsd?: number;
  hostingPlan?: string;
  hostingCredits?: number;
}

export function askCatalogApps(scope: CatalogScope, q: string): Promise<Result<CatalogApp[]>> {
  const query = { scope, limit: CATALOG_PAGE_SIZE, q: q || null };
  const read = (body: unknown) => readApps(body, scope);
  return ask({ path: CATALOG_PATH, query, timeoutMs: LIST_TIMEOUT_MS }, read);
}

export async function fetchCatalogApp(appId: string): Promise<CatalogApp | null> {
  if (!isPublicAppId(appId)) return null;
  return askCatalogApp(appId).then(valueOr(null));
}

/**
 * The id is escaped for the path but not checked here; `fetchCatalogApp` checks it before it
 * calls.
 */
export function askCatalogApp(appId: string): Promise<Result<CatalogApp>> {
  return ask(pathOf(appId), readOneApp);
}

/** Null unless the server confirms the very change that was asked for. */
export async function sendFavorite(
  appId: string,
  favorite: boolean,
): Promise<FavoritePreference | null> {
  // From here on the parsed id is used, both in the path and when `readFavorite` compares it with
  // the one in the answer.
  const id = readAppId(appId);
  if (!id) return null;
  const call = { path: `${pathOf(id)}/favorite`, method: favorite ? 'post' : 'delete' } as const;
  return askAsUser(call, (body) => readFavorite(body, id, favorite)).then(valueOr(null));
}

/** The server charges once for all that comes under one key. */
export function postNewMicroApp(
  app: NewMicroApp,
  idempotencyKey: string,
): Promise<Result<CatalogApp>> {
  const headers = { 'Idempotency-Key': idempotencyKey };
  // The defaults replace null and undefined alone, so a domain of '' is sent as ''.
  const body = {
    name: app.name,
    prompt: app.prompt,
    domain: app.domain ?? 'productivity',
    template_id: app.templateId,
    theme: app.theme ?? 'emerald',
    creator_user_id: app.creatorUserId,
    catalog_visibility: app.catalogVisibility ?? 'public',
    price_credits: app.priceCredits,
    price_usd: app.priceUsd,
    hosting_plan: app.hostingPlan,
    hosting_credits: app.hostingCredits,
  };
  const path = `${CATALOG_PATH}/create-and-publish`;
  return ask({ path, body, headers, timeoutMs: BUILD_TIMEOUT_MS }, readOneApp);
}

function pathOf(appId: string): string {
  return `${CATALOG_PATH}/${encodeURIComponent(appId)}`;
}

function readOneApp(body: unknown): CatalogApp | null {
  const payload = unwrapData(body);
  return payload.state === 'held' ? readCatalogApp(payload.data) : null;
}

function readApps(body: unknown, scope: CatalogScope): CatalogApp[] | null {
  const payload = unwrapData(body);
  // An empty answer is a list without apps, whereas an unreadable one is null. Callers rely on
  // that difference to tell "no apps" from a fault.
  if (payload.state !== 'held') return payload.state === 'empty' ? [] : null;
  const { data } = payload;
  // The rows may stand directly in the data or under its `items`. A row that can't be read is
  // skipped and doesn't spoil the list.
  const rows = isRecord(data) ? data.items : data;
  if (!Array.isArray(rows)) return null;
  return withoutTwins(
    rows.map(readCatalogApp).filter((app) => app !== null),
    scope,
  );
}

/**
 * Keeps the first of several apps with the same id or the same title. An app that was dropped doesn't cause others to
 * be dropped. Of one's own apps, each of which was paid for, several may be called the same.
 */
export function withoutTwins(apps: readonly CatalogApp[], scope?: CatalogScope): CatalogApp[] {
  const seen = new Set<string>();
  return apps.filter(({ appId, title }) => {
    // The prefixes keep an app's title from matching another app's id.
    const marks = [`id:${appId}`];
    if (scope !== 'mine') marks.push(`title:${title.trim().toLowerCase()}`);
    // Marks are added after this test, so a dropped app leaves none. Given id 1 "Notes", id 1
    // "Tasks" and id 2 "tasks ", the second falls to its id and the third stays, because "tasks"
    // was never marked.
    if (marks.some((mark) => seen.has(mark))) return false;
    for (const mark of marks) seen.add(mark);
    return true;
  });
}

function readFavorite(body: unknown, appId: string, asked: boolean): FavoritePreference | null {
  const payload = unwrapData(body);
  // An answer without content counts as a yes to what was asked; as it says nothing of pinning,
  // `pinned` becomes false.
  if (payload.state === 'empty') return { appId, favorite: asked, pinned: false };
  if (payload.state !== 'held' || !isRecord(payload.data)) return null;
  const { data } = payload;
  const isNamed = hasAnyKey(data, ['app_id', 'appId']);
  // An answer may leave the app unnamed, but if it names one, the id has to parse and be the same.
  if (isNamed && fieldOf(data, ['app_id', 'appId'], readAppId) !== appId) return null;
  const asFlag = (value: unknown) => (typeof value === 'boolean' ? value : null);
  const favorite = fieldOf(data, ['is_favorite', 'favorite'], asFlag);
  // A missing flag equals neither true nor false, so an answer with content must state the new
  // value itself.
  if (favorite !== asked) return null;
  // A boolean `is_pinned` decides even when it is false; `pinned` is looked at when there is none.
  return { appId, favorite, pinned: asFlag(data.is_pinned) ?? data.pinned === true };
}
