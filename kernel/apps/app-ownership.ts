import { sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession, subscribeAccountChange } from '@/kernel/session/session-store';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { fetchCatalogApps } from './catalog/catalog';

/** The apps that the account owns, as far as this device knows. Nothing is ever taken out. */
export const ownedApps = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.apps.owned_set',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : null),
});

/** The account for which the catalog was last asked. */
let refreshedFor: string | null = null;

/** An account that signs in again may have made apps on another device meanwhile, so the catalog is asked anew. */
const follow = createOnce(() => {
  subscribeAccountChange(() => {
    refreshedFor = null;
  });
});

/**
 * Answers at once from memory. Ids with this prefix belong to apps made from the user's own works, so they need no
 * list.
 */
export function isAppOwnedLocally(appId: string): boolean {
  if (!appId || readSession().kind === 'guest') return false;
  return appId.startsWith('daraz_') || (ownedApps.get()?.includes(appId) ?? false);
}

export async function checkAppOwnership(appId: string): Promise<boolean> {
  const identity = currentIdentity();
  if (!appId || identity === 'guest') return false;
  await ownedApps.load();
  if (isAppOwnedLocally(appId) || refreshedFor === identity) return isAppOwnedLocally(appId);
  await refreshFor(identity);
  return isAppOwnedLocally(appId);
}

export async function refreshOwnedApps(): Promise<readonly string[]> {
  const identity = currentIdentity();
  if (identity === 'guest') return [];
  await refreshFor(identity);
  return ownedApps.load();
}

export async function markAppAsOwned(appId: string): Promise<void> {
  if (appId && currentIdentity() !== 'guest') await add([appId]);
}

/** All callers share one request. If the account changes before the answer comes, the answer is dropped. */
const refreshFor = createKeyedSingleFlight(async (identity: string) => {
  follow();
  const apps = await fetchCatalogApps('mine');
  if (identity !== currentIdentity() || apps === null) return;
  await add(apps.map(({ appId }) => appId));
  refreshedFor = identity;
});

async function add(ids: readonly string[]): Promise<void> {
  await ownedApps.change(
    (owned) => {
      const added = ids.filter((id) => !owned.includes(id));
      return added.length > 0 ? [...owned, ...new Set(added)] : null;
    },
    { tellUser: false },
  );
}

function currentIdentity(): string {
  return sessionIdentityKey(readSession());
}
