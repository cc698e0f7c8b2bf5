import { askComputeBalance } from '@/kernel/bff/credits/compute-balance';
import {
  askMembership,
  type MembershipEntitlement,
  type MembershipPeriod,
  type MembershipTier,
} from '@/kernel/bff/membership';
import { createAccountValue } from '@/kernel/session/account-value';
import { isSignedIn, whenSessionSettled } from '@/kernel/session/session-settle';
import { createCell } from '@/kernel/signals/cell';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { createOnce } from '@/kernel/signals/single-flight';
import { createBalanceRetries } from './balance-retries';
import { guestEntitlement } from './guest-entitlement';
import { type GuestEntitlement, renewalOf } from './guest-record';
import { pricingStore } from './task-pricing-store';

/** "showcase": a guest has none; "ready": it is not known yet; "live": it is what they have. */
type WalletSource = 'showcase' | 'ready' | 'live';

export interface WalletState {
  /** Null while it is not known, which is not 0: nothing can be paid from it. */
  computeBalance: number | null;
  computeSource: WalletSource;
  membershipTier: MembershipTier;
  membershipSource: WalletSource;
  membershipPeriod: MembershipPeriod;
  membershipRenewsAt: string | null;
}

const REREAD_AFTER_MS = 2000;

const balance = createAccountValue<number | 'guest'>({
  read: () => {
    void pricingStore.hydrate();
    return askComputeBalance();
  },
  guest: 'guest',
  rereadAfterMs: REREAD_AFTER_MS,
  remembers: true,
});
const membership = createAccountValue<MembershipEntitlement | 'guest'>({
  read: askMembership,
  guest: 'guest',
  rereadAfterMs: REREAD_AFTER_MS,
});

const wallet = createCell(walletOfAccount(null, null));

const follow = createOnce(() => {
  // Guests get the server's prices after the first screen is drawn. Until then the built-in ones hold.
  runWhenIdle(readPricesForGuest);
  void guestEntitlement.load();
  guestEntitlement.subscribe(show);
  balance.subscribe(createBalanceRetries(() => void balance.load(true)));
  balance.subscribe(show);
  membership.subscribe(show);
  show();
});

/**
 * What the app knows of the compute credits and the membership of whoever uses it. By itself it follows sign-ins and
 * sign-outs, and reads again when the app comes back.
 */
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
    readPricesForGuest();
    await Promise.all([balance.load(force), guestEntitlement.load()]);
  },
  async hydrateMembership(force?: boolean): Promise<void> {
    follow();
    await Promise.all([membership.load(force), guestEntitlement.load()]);
  },
  /** Both afresh: something was paid, or the user asks. */
  async reread(): Promise<void> {
    await Promise.all([walletStore.hydrateCompute(true), walletStore.hydrateMembership(true)]);
  },
  releaseCompute(): void {
    balance.release();
    membership.release();
  },
  /** Shows a purchase at once. For an account the server has the last word. */
  rewardCompute(amount: number): void {
    follow();
    whenSessionSettled(() => {
      if (amount > 0) move(amount);
      void walletStore.hydrateCompute(true);
    });
  },
  rewardMembership(tier: MembershipTier, period: MembershipPeriod): void {
    follow();
    whenSessionSettled(() => {
      const renewsAt = renewalOf(period);
      if (isSignedIn()) membership.put({ tier, period, renewsAt });
      else void guestEntitlement.change((held) => ({ ...held, tier, period, renewsAt }));
    });
  },
  /** False when there is not enough. The server learns nothing of it. */
  deductCompute(amount: number): boolean {
    follow();
    const { computeBalance } = wallet.get();
    if (!(amount > 0) || computeBalance === null || computeBalance < amount) return false;
    move(-amount);
    return true;
  },
};

/** Reads the prices for a guest. An account gets them with its balance. */
function readPricesForGuest(): void {
  whenSessionSettled(() => {
    if (!isSignedIn()) void pricingStore.hydrate();
  });
}

function move(amount: number): void {
  const moved = (credits: number) => Math.max(0, credits + amount);
  if (isSignedIn()) balance.change((credits) => (credits === 'guest' ? credits : moved(credits)));
  else void guestEntitlement.change((held) => ({ ...held, compute: moved(held.compute) }));
}

function show(): void {
  const credits = balance.get().value;
  const held = membership.get().value;
  const next =
    credits === 'guest' || held === 'guest'
      ? walletOfGuest(guestEntitlement.get())
      : walletOfAccount(credits, held);
  const known = wallet.get();
  const isNews = (Object.keys(next) as (keyof WalletState)[]).some(
    (key) => next[key] !== known[key],
  );
  if (isNews) wallet.set(next);
}

function walletOfAccount(credits: number | null, held: MembershipEntitlement | null): WalletState {
  return {
    computeBalance: credits,
    computeSource: credits === null ? 'ready' : 'live',
    membershipTier: held?.tier ?? 'free',
    membershipSource: held === null ? 'ready' : 'live',
    membershipPeriod: held?.period ?? 'none',
    membershipRenewsAt: held?.renewsAt ?? null,
  };
}

function walletOfGuest(held: GuestEntitlement | null): WalletState {
  if (held === null) return walletOfAccount(null, null);
  return {
    computeBalance: held.compute,
    computeSource: held.compute > 0 ? 'live' : 'showcase',
    membershipTier: held.tier,
    membershipSource: held.tier === 'free' ? 'showcase' : 'live',
    membershipPeriod: held.period,
    membershipRenewsAt: held.renewsAt,
  };
}
