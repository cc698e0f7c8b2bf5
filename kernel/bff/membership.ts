/*
 * Asks the platform for the signed-in account's membership and reduces its loosely worded answer
 * to a fixed tier and period. The reader refuses payment records first, then settles the tier,
 * then whether it is still active, and only then the period and renewal time. A refused answer
 * stays apart from a plain free account until fetchMembership flattens it to null.
 */
import { askAsUser } from '@/kernel/net/ask';
import { unwrapRecord } from '@/kernel/net/envelope';
import { firstOf, recordOf, withoutNone } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { asIsoTime, asText, asWord, hasAnyKey, type JsonRecord } from '@/kernel/net/values';

export const MEMBERSHIP_PATH = '/api/v1/lumekit/membership';

/** From the lowest to the highest. */
export const MEMBERSHIP_TIERS = ['free', 'plus', 'pro', 'max', 'ultra'] as const;
export const MEMBERSHIP_PERIODS = ['none', 'monthly', 'yearly'] as const;

export type MembershipTier = (typeof MEMBERSHIP_TIERS)[number];
export type MembershipPeriod = (typeof MEMBERSHIP_PERIODS)[number];

export interface MembershipEntitlement {
  tier: MembershipTier;
  period: MembershipPeriod;
  renewsAt?: string;
}

/**
 * Keys are lower case to match what asWord yields: ' Premium' finds 'premium' and becomes plus. An
 * unlisted word such as 'gold' finds nothing, which refuses the whole answer instead of demoting
 * the account to free.
 */
const TIERS = new Map<string | null, MembershipTier>([
  ...['free', 'basic', 'standard', 'none'].map((word) => [word, 'free'] as const),
  ...['plus', 'premium'].map((word) => [word, 'plus'] as const),
  ['pro', 'pro'],
  ['max', 'max'],
  ...['ultra', 'ultimate'].map((word) => [word, 'ultra'] as const),
]);

const PERIODS = new Map<string | null, MembershipPeriod>([
  ...['month', 'monthly', 'p1m'].map((word) => [word, 'monthly'] as const),
  ...['year', 'yearly', 'annual', 'p1y'].map((word) => [word, 'yearly'] as const),
]);

const ACTIVE = ['active', 'trialing', 'grace'];

/** A record with one of these keys describes a payment, not the account's membership. */
const PAYMENT_KEYS = [
  'price',
  'amount',
  'currency',
  'checkout_url',
  'payment_intent',
  'receipt',
  'purchase_token',
  'order_id',
  'invoice',
];

/** What the account is a member of, or null while that is not known. @public */
export function fetchMembership(): Promise<MembershipEntitlement | null> {
  return askMembership().then(valueOr(null));
}

export function askMembership(): Promise<Result<MembershipEntitlement>> {
  return askAsUser(MEMBERSHIP_PATH, readMembership);
}

function readMembership(body: unknown): MembershipEntitlement | null {
  const outer = unwrapRecord(body);
  if (!outer || hasAnyKey(outer, PAYMENT_KEYS)) return null;
  // For `membership: null` the outer record is read instead; it names no tier, so the account is
  // free. An empty `{}` is read itself and ends in null.
  const record = recordOf(outer, 'membership') ?? outer;
  if (hasAnyKey(record, PAYMENT_KEYS)) return null;

  const named = firstOf(record, ['tier', 'plan', 'level', 'membership_tier']);
  // Who has never been a member has none, and the server says so.
  const tier = named === null && outer.membership === null ? 'free' : TIERS.get(asWord(named));
  if (!tier) return null;
  if (tier === 'free' || !isActive(record)) return { tier: 'free', period: 'none' };
  const period = asWord(firstOf(record, ['period', 'billing_period', 'interval']));
  const renewsAt = asText(firstOf(record, ['renews_at', 'renewsAt', 'current_period_end']));
  return withoutNone({
    tier,
    period: PERIODS.get(period) ?? 'none',
    renewsAt: asIsoTime(renewsAt),
  });
}

/**
 * Only an explicit sign ends a membership: a missing or blank status counts as active, so pro with
 * status ' ' stays pro, while 'canceled' drops to free.
 */
function isActive(record: JsonRecord): boolean {
  if (record.active === false || record.expired === true) return false;
  const status = asWord(firstOf(record, ['status', 'state']));
  return status === null || ACTIVE.includes(status);
}
