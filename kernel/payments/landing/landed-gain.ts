import type { MembershipTier } from '@/kernel/bff/membership';
import type { WalletState } from '@/kernel/wallet/wallet-store';

/**
 * How many credits a known balance has gained; null for none. The amount of the purchase itself isn't told, because
 * another purchase may have arrived at the same time, or before it.
 */
export function creditsLanded(
  before: WalletState,
  after: WalletState,
  brings?: number,
): number | null {
  if (before.computeSource !== 'live' || after.computeSource !== 'live') return null;
  if (before.computeBalance === null || after.computeBalance === null) return null;
  const credits = after.computeBalance - before.computeBalance;
  if (brings) return credits >= brings ? brings : null;
  return credits > 0 ? credits : null;
}

/** The paid tier that is new, or newly paid for another period. */
export function tierLanded(before: WalletState, after: WalletState): MembershipTier | null {
  const { membershipTier: tier, membershipPeriod: period, membershipSource: source } = after;
  if (source !== 'live' || tier === 'free') return null;
  const isOld =
    before.membershipSource === 'live' &&
    before.membershipTier === tier &&
    before.membershipPeriod === period;
  return isOld ? null : tier;
}
