import { askComputeBalance } from '@/kernel/bff/credits';
import {
  askMembership,
  type MembershipEntitlement,
  type MembershipPeriod,
  type MembershipTier,
} from '@/kernel/bff/membership';
import { createAccountValue } from '@/kernel/session/account-value';
import { createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';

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

const NO_TIER: MembershipEntitlement = { tier: 'free', period: 'none' };

/** Null stands for what is not known, also at the start, when nobody is known to be signed in. */
const balance = createAccountValue<number | 'none'>({
  read: askComputeBalance,
  guest: 'none',
  rereadAfterMs: REREAD_AFTER_MS,
});
const membership = createAccountValue<MembershipEntitlement | 'none'>({
  read: askMembership,
  guest: 'none',
  rereadAfterMs: REREAD_AFTER_MS,
});

const wallet = createCell(walletOf(null, null));

const follow = createOnce(() => {
  balance.subscribe(show);
  membership.subscribe(show);
  show();
});

/** What the app knows of the account's compute credits and membership. */
export const walletStore = {
  get: wallet.get,
  getState: wallet.get,
  subscribe(listener: (state: WalletState) => void): () => void {
    const unsubscribe = wallet.subscribe(listener);
    follow();
    return unsubscribe;
  },
  /** Both reads end without failing; a forced one is read afresh after the one that runs. */
  async hydrateCompute(force?: boolean): Promise<void> {
    follow();
    await balance.load(force);
  },
  async hydrateMembership(force?: boolean): Promise<void> {
    follow();
    await membership.load(force);
  },
  releaseCompute(): void {
    balance.release();
    membership.release();
  },
};

function show(): void {
  wallet.set(walletOf(balance.get().value, membership.get().value));
}

function walletOf(
  credits: number | 'none' | null,
  held: MembershipEntitlement | 'none' | null,
): WalletState {
  const { tier, period, renewsAt = null } = held === 'none' || held === null ? NO_TIER : held;
  return {
    computeBalance: credits === 'none' ? 0 : credits,
    computeSource: sourceOf(credits),
    membershipTier: tier,
    membershipSource: sourceOf(held),
    membershipPeriod: period,
    membershipRenewsAt: renewsAt,
  };
}

function sourceOf(value: unknown): WalletSource {
  if (value === null) return 'ready';
  return value === 'none' ? 'showcase' : 'live';
}
