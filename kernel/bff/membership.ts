import { createBffHttp } from '@/kernel/net/bff';
import { isDeniedClaim, isRecord } from '@/kernel/net/envelope';
import { isSignedInSettled } from '@/kernel/session/session-settle';

export const MEMBERSHIP_PATH = '/api/v1/lumekit/membership';

export type MembershipTier = 'free' | 'plus' | 'pro' | 'max' | 'ultra';
export type MembershipPeriod = 'none' | 'monthly' | 'yearly';

export interface MembershipEntitlement {
  tier: MembershipTier;
  period: MembershipPeriod;
  renewsAt?: string;
}

type Answer = Record<string, unknown>;

const TIERS = new Map<string, MembershipTier>([
  ...['free', 'basic', 'standard', 'none'].map((word) => [word, 'free'] as const),
  ...['plus', 'premium'].map((word) => [word, 'plus'] as const),
  ['pro', 'pro'],
  ['max', 'max'],
  ...['ultra', 'ultimate'].map((word) => [word, 'ultra'] as const),
]);

const PERIODS = new Map<string, MembershipPeriod>([
  ...['month', 'monthly', 'p1m'].map((word) => [word, 'monthly'] as const),
  ...['year', 'yearly', 'annual', 'p1y'].map((word) => [word, 'yearly'] as const),
]);

const ACTIVE = ['active', 'trialing', 'grace'];

/** A record with one of these is a payment, and says nothing of what the account holds. */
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

const LONGEST_TIME = 64;
const ISO_TIME = /^\d{4}-\d{2}-\d{2}(T[\d:.]+(Z|[+-]\d{2}:?\d{2})?)?$/;

/** What the account is a member of, or null while that is not known. Never fails. */
export async function fetchMembership(): Promise<MembershipEntitlement | null> {
  if (!(await isSignedInSettled())) return null;
  const result = await createBffHttp().get(MEMBERSHIP_PATH);
  return result.ok ? parseMembership(result.data) : null;
}

export function parseMembership(answer: unknown): MembershipEntitlement | null {
  const envelope = accepted(answer);
  const outer = isRecord(envelope?.data) ? accepted(envelope.data) : envelope;
  if (!outer || isPayment(outer)) return null;
  const record = isRecord(outer.membership) ? outer.membership : outer;
  if (isPayment(record)) return null;

  const tier = TIERS.get(word(firstOf(record, ['tier', 'plan', 'level', 'membership_tier'])));
  if (!tier) return null;
  if (tier === 'free' || !isActive(record)) return { tier: 'free', period: 'none' };
  const renewsAt = readTime(firstOf(record, ['renews_at', 'renewsAt', 'current_period_end']));
  return {
    tier,
    period: PERIODS.get(word(firstOf(record, ['period', 'billing_period', 'interval']))) ?? 'none',
    ...(renewsAt && { renewsAt }),
  };
}

function accepted(value: unknown): Answer | null {
  return isRecord(value) && !isDeniedClaim(value) ? value : null;
}

function isPayment(record: Answer): boolean {
  return PAYMENT_KEYS.some((key) => key in record);
}

function isActive(record: Answer): boolean {
  if (record.active === false || record.expired === true) return false;
  const status = word(firstOf(record, ['status', 'state']));
  return status === '' || ACTIVE.includes(status);
}

function firstOf(record: Answer, keys: readonly string[]): unknown {
  return keys.map((key) => record[key]).find((value) => value != null);
}

function word(value: unknown): string {
  return typeof value === 'string' ? value.trim().toLowerCase() : '';
}

function readTime(value: unknown): string | null {
  const text = typeof value === 'string' ? value.trim() : '';
  const isTime =
    text.length <= LONGEST_TIME && ISO_TIME.test(text) && !Number.isNaN(Date.parse(text));
  return isTime ? text : null;
}
