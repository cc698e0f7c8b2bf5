import type { MembershipTier } from '@/kernel/bff/membership';
import type { WalletState } from '@/kernel/wallet/wallet-store';

/** What has come to a balance that was known before; null for nothing. */
export function creditsLanded(before: WalletState, after: WalletState): number | null {
  if (before.computeSource !== 'live' || after.computeSource !== 'live') return null;
  if (before.computeBalance === null || after.computeBalance === null) return null;
  const credits = after.computeBalance - before.computeBalance;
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
