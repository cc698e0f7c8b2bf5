/*
 * Picks up to three apps to open from the catalog: the pinned ones, or, when there are none and
 * nobody is signed in, the featured ones.
 */
import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { isPublicAppId } from '@/kernel/env/app-id';
import { isSignedIn } from '@/kernel/session/session-settle';

/** An app that opens with one tap. */
export interface LivePin {
  appId: string;
  title: string;
}

const MOST_PINS = 3;

/** What the account has pinned; guests get featured apps. */
export async function loadLivePins(): Promise<LivePin[]> {
  const pinned = await listCatalogApps('pinned');
  if (pinned.length > 0) return pinsOf(pinned);
  return isSignedIn() ? [] : pinsOf(await listCatalogApps('featured'));
}

export function pinsOf(apps: readonly LivePin[]): LivePin[] {
  const pins = new Map<string, LivePin>();
  for (const app of apps) {
    const appId = app.appId.trim();
    const title = app.title.trim();
    // The limit counts only apps that were kept, so a dropped one takes no place: valid apps a, a,
    // b, c, d give a, b, c, with the title of the first a.
    if (pins.size < MOST_PINS && !pins.has(appId) && isPublicAppId(appId) && title !== '') {
      pins.set(appId, { appId, title });
    }
  }
  return [...pins.values()];
}
