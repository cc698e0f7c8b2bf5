/** The built-in demo runtime: an app that can be named, but not one of the catalog. */
export const DEMO_APP_ID = 'demo.kernel';
/** The app itself, where others are named by their ids: as whose a note is kept, say. */
export const HOST_APP_ID = 'orvanta-app';
/** Stands in for the id of a page that belongs to no app. */
export const TRIAL_APP_ID = 'demo.test';

/** True also for the longer id that one such page can have of its own. */
export function isTrialAppId(appId: string): boolean {
  return appId === TRIAL_APP_ID || appId.startsWith(`${TRIAL_APP_ID}.`);
}

type AppIdParse =
  { ok: true; appId: string } | { ok: false; reason: 'missing' | 'multiple' | 'invalid' };

const PUBLIC_FORM = /^(?:(?:app_|daraz_|job_)[A-Za-z0-9_]{1,124}|(?:shelf\.|demo\.)[\w.-]+)$/;
/** Ids of made-up records: right behind "app_" and "job_". */
const PLACEHOLDER = /^.{4}(?:stub|fixture|local|seed|fake|mock)(?:[_-]|$)/i;
const APP_LINK = /^revididavu:(?:\/\/)?(?:(?:open|go|pay)\/)?(?:(?:run|app)\/)?([^/?#]*)/i;

export function isPublicAppId(text: string): boolean {
  if (text === DEMO_APP_ID) return true;
  return PUBLIC_FORM.test(text) && !text.includes('..') && !PLACEHOLDER.test(text);
}

export function isCatalogAppId(text: string): boolean {
  return text !== DEMO_APP_ID && isPublicAppId(text);
}

/** Reads the id from a parameter of a route or a link. */
export function parsePublicAppId(value: string | readonly string[] | null | undefined): AppIdParse {
  if (typeof value === 'object' && value !== null) return { ok: false, reason: 'multiple' };
  const appId = value?.trim();
  if (!appId) return { ok: false, reason: 'missing' };
  return isPublicAppId(appId) ? { ok: true, appId } : { ok: false, reason: 'invalid' };
}

/** The app that a link into this app names, or null when it names something else. */
export function parseAppIdFromHref(href: string): string | null {
  const parsed = parsePublicAppId(href.trim().match(APP_LINK)?.[1]);
  return parsed.ok ? parsed.appId : null;
}

/** The page that runs a catalog app on the run host. */
export function buildCleanRunUrl(runBase: string, appId: string): string | null {
  if (!isCatalogAppId(appId)) return null;
  const base = runBase.trim();
  try {
    const url = new URL(/^https?:\/\//i.test(base) ? base : `https://${base}`);
    const path = `${url.pathname.replace(/\/+$/, '')}/run/${encodeURIComponent(appId)}`;
    return url.origin + path.replace(/\/{2,}/g, '/');
  } catch {
    return null;
  }
}
