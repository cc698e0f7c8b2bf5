/*
 * Gathers what is known of the user into the `AppUser` by which the rights to an app are judged.
 * The hook takes what the stores hold at the moment and renders again as they change, while the
 * async function has the sources read first and then takes a single snapshot. In both, null means
 * not known, which is different from an empty list.
 */
import { ownedApps, refreshOwnedApps } from '@/kernel/apps/app-ownership';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { useSession } from '@/kernel/hooks';
import type { Session } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { useValue } from '@/kernel/signals/use-value';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import { askIsBought } from './ask-is-bought';
import { type AppUser, boughtApps } from './may-run';
import { mySubscriptions } from './my-subscriptions';

/** What the user may run, for a view that shows prices. */
export function useAppUser(): AppUser {
  const session = useSession();
  const wallet = useValue(walletStore);
  const { value } = useValue(mySubscriptions);
  return {
    ...userOf(session, wallet),
    boughtApps: value && boughtApps(value),
    ownedApps: useValue(ownedApps),
  };
}

/** The same once everything that tells it of this app has been read, as far as it can be. */
export async function readAppUser({ appId, creatorUserId }: CatalogApp): Promise<AppUser> {
  // Only the first result is used; the other two reads fill stores that are looked at below. An
  // app that names its maker needs no list of owned apps, as `isOwnApp` then compares user ids.
  const [isBought] = await Promise.all([
    askIsBought(appId),
    walletStore.hydrateMembership(),
    creatorUserId ? null : refreshOwnedApps(),
  ]);
  // Session and stores are read after the wait, so a change during it counts. `boughtApps` holds
  // this one id at most, so the result must not be used to judge another app.
  return {
    ...userOf(readSession(), walletStore.get()),
    boughtApps: isBought.ok ? (isBought.value ? [appId] : []) : null,
    ownedApps: ownedApps.get(),
  };
}

function userOf(session: Session, { membershipTier, membershipSource }: WalletState) {
  return {
    userId: session.kind === 'signed-in' ? session.userId : null,
    tier: membershipSource === 'ready' ? null : membershipTier,
  };
}
