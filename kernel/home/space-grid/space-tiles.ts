/*
 * Turns catalog apps into at most four tiles for Home and, for a guest, tops them up with built-in
 * ones.
 */
import { isEffectiveAppLogoUri } from '@/kernel/apps/badge/app-logo';
import { openApp } from '@/kernel/apps/open-app';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { HomeTile } from '@/kernel/home/showcase/tiles';

const MOST_TILES = 4;
const APP_WORDS = /微应用|微應用|小程序|小程式/g;
const ENGLISH_APP_WORDS = /\b(?:microapp|mini-?app)s?\b/gi;

/** Apps first. For a guest the spaces of the studio fill the rest of the grid. */
export function overlayTiles(
  builtIn: readonly HomeTile[],
  apps: readonly CatalogApp[],
  fallbackHint: string,
  signedIn: boolean,
): readonly HomeTile[] {
  // Keeps the order of the apps and one tile for each id: the first of two duplicates wins, and
  // the second takes up no place.
  const tiles = new Map<string, HomeTile>();
  for (const app of apps) {
    if (tiles.size === MOST_TILES) break;
    if (!tiles.has(app.appId)) tiles.set(app.appId, tileFromApp(app, fallbackHint));
  }
  // With no tile the result is empty for a guest too. A guest with three apps and four spaces has
  // seven candidates, cut to three apps and one space.
  if (tiles.size === 0 || signedIn) return [...tiles.values()];
  const others = builtIn.filter(({ id }) => !tiles.has(id));
  return [...tiles.values(), ...others].slice(0, MOST_TILES);
}

function tileFromApp(app: CatalogApp, fallbackHint: string): HomeTile {
  const { appId, title, iconUrl, cdnUrl } = app;
  const [subtitle, domain, kind] = [app.subtitle, app.domainLabel, app.kindLabel].map((text) =>
    text.trim(),
  );
  // A kind of "Mini-apps" becomes "App"; a blank kind gives way to the domain.
  const hint = (kind || domain || '').replace(APP_WORDS, '应用').replace(ENGLISH_APP_WORDS, 'App');
  return {
    id: appId,
    title,
    body: subtitle || domain || kind || title,
    hint: hint || fallbackHint,
    ...(isEffectiveAppLogoUri(iconUrl) ? { iconUrl } : { icon: 'grid' }),
    onPress: () => void openApp(appId, title, cdnUrl),
  };
}
