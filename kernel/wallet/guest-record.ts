import {
  MEMBERSHIP_PERIODS,
  MEMBERSHIP_TIERS,
  type MembershipPeriod,
  type MembershipTier,
} from '@/kernel/bff/membership';
import { MEMBERSHIP_TIER_RANK } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { flagOf, isoTimeOf, listOf, numberOf, oneOf, textOf } from '@/kernel/net/fields';
import { asText } from '@/kernel/net/values';
import { GUEST_BUCKET, type WorkspaceBucket } from '@/kernel/workspace/bucket';

/** What people without an account have on this device. */
export interface GuestEntitlement {
  tier: MembershipTier;
  period: MembershipPeriod;
  renewsAt: string | null;
  compute: number;
  /** In the order in which they were noted, the latest last. */
  purchases: readonly GuestPurchase[];
  /** Accounts whose users know that it stays here when they sign in. */
  toldTo: readonly WorkspaceBucket[];
}

/** A payment of which nobody but this device says whose it is. */
interface Payment {
  /** Names it. */
  token: string;
  productId: string;
}

/**
 * Noted before anybody gets it, so that it isn't lost when the app ends, nor handed over twice when the phone's store tells
 * of it again.
 */
interface GuestPurchase extends Payment {
  /** Who gets it: a guest, or the account that has taken it over. */
  holder: WorkspaceBucket;
  /** They have it. */
  isGranted: boolean;
}

/** What a purchase brings. */
export interface GuestGain {
  credits: number;
  tier?: MembershipTier;
  period?: MembershipPeriod;
}

type Membership = Pick<GuestEntitlement, 'tier' | 'period' | 'renewsAt'>;

const NO_MEMBERSHIP: Membership = { tier: 'free', period: 'none', renewsAt: null };
export const NOTHING: GuestEntitlement = {
  ...NO_MEMBERSHIP,
  compute: 0,
  purchases: [],
  toldTo: [],
};

const DAY_MS = 86_400_000;
const MOST_NOTED = 20;

/** Notes a payment that a guest will get, unless it is known. */
export function withNoted(held: GuestEntitlement, payment: Payment): GuestEntitlement {
  if (rowOf(held, payment.token)) return held;
  return withRow(held, { ...payment, holder: GUEST_BUCKET, isGranted: false });
}

/** Adds what a payment brings to a guest: once, however often it is told. */
export function withPurchase(
  held: GuestEntitlement,
  payment: Payment,
  { credits, tier, period }: GuestGain,
): GuestEntitlement {
  const known = rowOf(held, payment.token);
  if (known?.isGranted || takerOf(held, payment.token)) return held;
  return {
    ...withRow(held, { ...payment, holder: GUEST_BUCKET, isGranted: true }),
    ...(tier && period && betterOf(held, { tier, period, renewsAt: renewalOf(period) })),
    compute: held.compute + credits,
    toldTo: [],
  };
}

/** Whether guests have something that was paid for. */
export function hasPaidGoods({ tier, compute, purchases }: GuestEntitlement): boolean {
  const hasPaid = purchases.some(({ holder, isGranted }) => holder === GUEST_BUCKET && isGranted);
  return tier !== 'free' || (compute > 0 && hasPaid);
}

/** An account takes the payment over, with all that a guest has had of it. What another one has, it doesn't get. */
export function withTaken(
  held: GuestEntitlement,
  payment: Payment,
  { holder, isGranted }: Pick<GuestPurchase, 'holder' | 'isGranted'>,
  { credits, tier, period }: GuestGain,
): GuestEntitlement {
  const known = rowOf(held, payment.token);
  const taker = takerOf(held, payment.token);
  if (taker && (taker !== holder || known?.isGranted)) return held;
  const taken = withRow(held, { ...payment, holder, isGranted });
  if (taker || known?.isGranted === false) return taken;
  // A membership that was brought back, and not bought here, has no row.
  const hadTier = held.tier === tier && held.period === period;
  return {
    ...taken,
    ...(hadTier && NO_MEMBERSHIP),
    compute: Math.max(0, held.compute - (known ? credits : 0)),
  };
}

/** The account is deleted: what it had taken over is for whoever is there again, who may still pay for it. */
export function withoutTaker(held: GuestEntitlement, taker: WorkspaceBucket): GuestEntitlement {
  const purchases = held.purchases.filter(({ holder }) => holder !== taker);
  const toldTo = held.toldTo.filter((account) => account !== taker);
  const isNamed = purchases.length < held.purchases.length || toldTo.length < held.toldTo.length;
  return isNamed ? { ...held, purchases, toldTo } : held;
}

/** The account that has taken the payment over; null for none. */
export function takerOf(held: GuestEntitlement | null, token: string): WorkspaceBucket | null {
  const holder = held && rowOf(held, token)?.holder;
  return !holder || holder === GUEST_BUCKET ? null : holder;
}

function rowOf({ purchases }: GuestEntitlement, token: string): GuestPurchase | undefined {
  return purchases.find((known) => known.token === token);
}

function withRow(held: GuestEntitlement, row: GuestPurchase): GuestEntitlement {
  const others = held.purchases.filter(({ token }) => token !== row.token);
  return { ...held, purchases: [...others, row].slice(-MOST_NOTED) };
}

/** A payment for less, or one that arrives after a later one, takes nothing away that was paid for. */
function betterOf({ tier, period, renewsAt }: Membership, added: Membership): Membership {
  return isLessThan({ tier, renewsAt }, added) ? { tier, period, renewsAt } : added;
}

/**
 * Whether a membership is less than the one that runs. A guest who paid for it would never get it: it would have to
 * begin later, and no server keeps it for a guest until then.
 */
export function isLessThan(
  { tier, renewsAt }: Pick<Membership, 'tier' | 'renewsAt'>,
  added: Pick<Membership, 'tier' | 'period'>,
): boolean {
  const step = MEMBERSHIP_TIER_RANK[added.tier] - MEMBERSHIP_TIER_RANK[tier];
  const end = Date.parse(renewsAt ?? '');
  const isShorter = end > Date.parse(renewalOf(added.period));
  return end > Date.now() && (step < 0 || (step === 0 && isShorter));
}

/** When a membership that begins now is over. */
export function renewalOf(period: MembershipPeriod): string {
  const days = period === 'yearly' ? 365 : 30;
  return new Date(Date.now() + days * DAY_MS).toISOString();
}

export function readEntitlement(record: unknown): GuestEntitlement {
  return {
    tier: oneOf(record, 'tier', MEMBERSHIP_TIERS) ?? NOTHING.tier,
    period: oneOf(record, 'period', MEMBERSHIP_PERIODS) ?? NOTHING.period,
    renewsAt: isoTimeOf(record, 'renewsAt'),
    compute: numberOf(record, 'compute', { min: 0 }) ?? NOTHING.compute,
    purchases: listOf(record, 'purchases', readPurchase) ?? NOTHING.purchases,
    toldTo: listOf(record, 'toldTo', (account) => asText(account)) ?? NOTHING.toldTo,
  };
}

function readPurchase(row: unknown): GuestPurchase | null {
  const token = textOf(row, 'token');
  const productId = textOf(row, 'productId');
  const holder = textOf(row, 'holder');
  if (!token || !productId || !holder) return null;
  return { token, productId, holder, isGranted: flagOf(row, 'isGranted') };
}
