import { ALIAS_APP_ID_MAP, UNRUNNABLE_PLACEHOLDER_IDS } from '@/kernel/apps/app-aliases';
import { withStarMark } from '@/kernel/apps/catalog/star-marks';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';

type Apps = readonly CatalogApp[];

interface DefaultLabels {
  defaultKind: string;
  defaultDomain: string;
}

/** What the server listed, then the other apps at hand. */
export function withStarters(listed: Apps, atHand: Apps, labels: DefaultLabels): CatalogApp[] {
  const rows = inOwnWords(listed, atHand, labels);
  const ids = new Set(rows.map(({ appId }) => appId));
  return [...rows, ...atHand.filter((app) => isReal(app) && !ids.has(app.appId))];
}

/** An app that the device has too is called what it is called there, in the user's language. */
export function inOwnWords(listed: Apps, atHand: Apps, labels: DefaultLabels): CatalogApp[] {
  const known = new Map(atHand.map((app) => [app.appId, app]));
  return listed
    .filter(isReal)
    .map(inPresentForm)
    .filter(isReal)
    .map((app) => withWordsOf(app, known.get(app.appId), labels));
}

/** A retired app gives way to the one that took its place, with the star that this one has. */
function inPresentForm(app: CatalogApp): CatalogApp {
  const appId = ALIAS_APP_ID_MAP.get(app.appId);
  return appId ? withStarMark({ ...app, appId }) : app;
}

function withWordsOf(
  app: CatalogApp,
  own: CatalogApp | undefined,
  { defaultKind, defaultDomain }: DefaultLabels,
): CatalogApp {
  return {
    ...app,
    title: own?.title || app.title,
    subtitle: own?.subtitle || app.subtitle,
    kindLabel: own?.kindLabel || app.kindLabel || defaultKind,
    domainLabel: own?.domainLabel || app.domainLabel || defaultDomain,
    iconUrl: app.iconUrl || own?.iconUrl || '',
  };
}

function isReal({ appId }: CatalogApp): boolean {
  return !UNRUNNABLE_PLACEHOLDER_IDS.has(appId.trim());
}
