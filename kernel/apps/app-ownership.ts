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

/** For whom the catalog has been asked. */
let refreshedFor: string | null = null;

/** Who comes back may have made apps elsewhere. */
const follow = createOnce(() => {
  subscribeAccountChange(() => {
    refreshedFor = null;
  });
});

/** From memory. What was made from the user's own works is theirs by its name. */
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

/** One run for all who ask; the answer for an account that has left meanwhile is nobody's. */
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
