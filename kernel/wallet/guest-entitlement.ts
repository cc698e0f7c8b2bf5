import {
  MEMBERSHIP_PERIODS,
  MEMBERSHIP_TIERS,
  type MembershipPeriod,
  type MembershipTier,
} from '@/kernel/bff/membership';
import { MEMBERSHIP_TIER_RANK } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { flagOf, isoTimeOf, listOf, numberOf, oneOf, textOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { inOneTab } from '@/kernel/platform/one-tab';
import { createCell } from '@/kernel/signals/cell';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { hasRefusedKv, readKv, setKv } from '@/kernel/storage/kv-store';

export interface GuestEntitlement {
  tier: MembershipTier;
  period: MembershipPeriod;
  renewsAt: string | null;
  compute: number;
  /** In the order in which they were paid, the latest last. */
  purchases: readonly GuestPurchase[];
}

/**
 * One payment. A purchase in the phone's store is noted before it is granted, so that it isn't lost when the app ends,
 * nor granted twice when the store tells of it again.
 */
interface GuestPurchase {
  /** Names the payment. */
  token: string;
  productId: string;
  isGranted: boolean;
}

/** What a purchase brings. */
export interface GuestGain {
  credits: number;
  tier?: MembershipTier;
  period?: MembershipPeriod;
}

type Change = (held: GuestEntitlement) => GuestEntitlement;

const KEY = 'orvanta.guest.entitlement';
const NOTHING: GuestEntitlement = {
  tier: 'free',
  period: 'none',
  renewsAt: null,
  compute: 0,
  purchases: [],
};
const DAY_MS = 86_400_000;
const MOST_NOTED = 20;

const entitlement = createCell<GuestEntitlement | null>(null);
/** Null until the device could be read. */
let stored: GuestEntitlement | null = null;
/** Changes that the stored record doesn't have yet. */
let waiting: Change[] = [];

/** Writes the waiting changes. Resolves to whether the device holds all of them. */
const settle = createSingleFlight(() =>
  // Another tab may have written since: each change is made to what the device holds now.
  inOneTab('guest-entitlement', async () => {
    const { failed, text } = await readKv(KEY);
    if (failed) {
      show();
      return false;
    }
    const found = readEntitlement(parseJson(text));
    const changes = waiting;
    stored = applied(changes, found);
    // The record may have been found only in memory, where the device has refused to write it. The next start would not
    // find it.
    const isThere = stored === found && (changes.length === 0 || !hasRefusedKv());
    const isKept = isThere || (await setKv(KEY, JSON.stringify(stored)));
    waiting = waiting.slice(changes.length);
    show();
    return isKept;
  }),
);

const followTabs = createOnce(() => subscribeKvChange([KEY], () => void settle(true)));

/**
 * What people have bought on this device without an account. No server knows of it, so that a purchase made before
 * the record was read, or while it can't be, is added to the record and never takes its place.
 */
export const guestEntitlement = {
  /** Null until it has been looked for. */
  get: entitlement.get,
  subscribe: entitlement.subscribe,
  async load(): Promise<void> {
    followTabs();
    if (stored === null || waiting.length > 0) await settle();
  },
  /** Shows at once. Resolves to whether the device has kept it. */
  change(update: Change): Promise<boolean> {
    followTabs();
    waiting = [...waiting, update];
    if (stored) show();
    return settle(true);
  },
};

/** Adds what a payment brings, once, however often it is told. */
export function withPurchase(
  held: GuestEntitlement,
  { token, productId }: Omit<GuestPurchase, 'isGranted'>,
  { credits, tier, period }: GuestGain,
): GuestEntitlement {
  if (held.purchases.some((known) => known.token === token && known.isGranted)) return held;
  const others = held.purchases.filter((known) => known.token !== token);
  return {
    ...held,
    ...(tier && period && betterOf(held, { tier, period, renewsAt: renewalOf(period) })),
    compute: held.compute + credits,
    purchases: [...others, { token, productId, isGranted: true }].slice(-MOST_NOTED),
  };
}

type Membership = Pick<GuestEntitlement, 'tier' | 'period' | 'renewsAt'>;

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

function applied(changes: readonly Change[], held: GuestEntitlement): GuestEntitlement {
  return changes.reduce((known, change) => change(known), held);
}

function show(): void {
  entitlement.set(applied(waiting, stored ?? NOTHING));
}

function readEntitlement(record: unknown): GuestEntitlement {
  return {
    tier: oneOf(record, 'tier', MEMBERSHIP_TIERS) ?? NOTHING.tier,
    period: oneOf(record, 'period', MEMBERSHIP_PERIODS) ?? NOTHING.period,
    renewsAt: isoTimeOf(record, 'renewsAt'),
    compute: numberOf(record, 'compute', { min: 0 }) ?? NOTHING.compute,
    purchases: listOf(record, 'purchases', readPurchase) ?? NOTHING.purchases,
  };
}

function readPurchase(row: unknown): GuestPurchase | null {
  const token = textOf(row, 'token');
  const productId = textOf(row, 'productId');
  return token && productId ? { token, productId, isGranted: flagOf(row, 'isGranted') } : null;
}
