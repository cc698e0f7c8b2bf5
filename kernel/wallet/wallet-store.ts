import { fetchComputeBalance } from '@/kernel/bff/credits';
import {
  fetchMembership,
  type MembershipPeriod,
  type MembershipTier,
} from '@/kernel/bff/membership';
import { subscribeAccountLeaving } from '@/kernel/session/account-leaving';
import { type SessionIdentityKey, sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession, subscribeAccountChange } from '@/kernel/session/session-store';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';

/** "showcase": a guest has none; "ready": an account's is not known yet; "live": read from the server. */
export type WalletSource = 'showcase' | 'ready' | 'live';

export interface WalletState {
  computeBalance: number | null;
  computeSource: WalletSource;
  membershipTier: MembershipTier;
  membershipSource: WalletSource;
  membershipPeriod: MembershipPeriod;
  membershipRenewsAt: string | null;
}

const REREAD_AFTER_MS = 2000;

const NO_TIER = {
  membershipTier: 'free',
  membershipPeriod: 'none',
  membershipRenewsAt: null,
} as const;
const OF_GUEST: WalletState = {
  ...NO_TIER,
  computeBalance: 0,
  computeSource: 'showcase',
  membershipSource: 'showcase',
};
const NOT_READ: WalletState = {
  ...NO_TIER,
  computeBalance: null,
  computeSource: 'ready',
  membershipSource: 'ready',
};

const changes = createBroadcast<WalletState>();
let state = OF_GUEST;
/** Whose wallet the state shows. */
let owner: SessionIdentityKey = 'guest';

/** What the app knows of the account's compute credits and membership. */
export const walletStore = {
  getState: () => state,
  subscribe(listener: (state: WalletState) => void): () => void {
    const unsubscribe = changes.subscribe(listener);
    follow();
    return unsubscribe;
  },
  /** Both reads end without failing; a forced one is read afresh after the one that runs. */
  hydrateCompute: createSingleFlight(async () => {
    const reader = showCurrentOwner();
    const balance = await fetchComputeBalance();
    if (balance === null || reader !== currentIdentity()) return;
    show({ ...state, computeBalance: balance, computeSource: 'live' });
  }),
  hydrateMembership: createSingleFlight(async () => {
    const reader = showCurrentOwner();
    const held = await fetchMembership();
    if (held === null || reader !== currentIdentity()) return;
    show({
      ...state,
      membershipTier: held.tier,
      membershipSource: 'live',
      membershipPeriod: held.period,
      membershipRenewsAt: held.renewsAt ?? null,
    });
  }),
  releaseCompute(): void {
    owner = 'guest';
    show(OF_GUEST);
  },
};

const follow = createOnce(() => {
  subscribeAccountLeaving(walletStore.releaseCompute);
  subscribeAccountChange(readAfresh);
  subscribeOnlineReturn(readAfresh);
  subscribeForegroundReturn((awayMs) => {
    if (awayMs >= REREAD_AFTER_MS) readAfresh();
  });
  readAfresh();
});

function readAfresh(): void {
  if (showCurrentOwner() === 'guest') return;
  void walletStore.hydrateCompute(true);
  void walletStore.hydrateMembership(true);
}

/** One account's figures never stand under another's name. */
function showCurrentOwner(): SessionIdentityKey {
  const identity = currentIdentity();
  if (identity !== owner) {
    owner = identity;
    show(identity === 'guest' ? OF_GUEST : NOT_READ);
  }
  return identity;
}

function currentIdentity(): SessionIdentityKey {
  return sessionIdentityKey(readSession());
}

function show(next: WalletState): void {
  if (next === state) return;
  state = next;
  changes.emit(state);
}
