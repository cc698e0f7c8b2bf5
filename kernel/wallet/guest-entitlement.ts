import {
  MEMBERSHIP_PERIODS,
  MEMBERSHIP_TIERS,
  type MembershipPeriod,
  type MembershipTier,
} from '@/kernel/bff/membership';
import { isoTimeOf, numberOf, oneOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { createCell } from '@/kernel/signals/cell';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { readKv, setKv } from '@/kernel/storage/kv-store';

export interface GuestEntitlement {
  tier: MembershipTier;
  period: MembershipPeriod;
  renewsAt: string | null;
  compute: number;
}

type Change = (held: GuestEntitlement) => GuestEntitlement;

const KEY = 'orvanta.guest.entitlement';
const NOTHING: GuestEntitlement = { tier: 'free', period: 'none', renewsAt: null, compute: 0 };

const entitlement = createCell<GuestEntitlement | null>(null);
/** Null until the device could be read. */
let stored: GuestEntitlement | null = null;
/** What the stored record does not know of yet. */
let waiting: Change[] = [];

const load = createSingleFlight(async () => {
  if (stored === null) {
    const { failed, text } = await readKv(KEY);
    if (!failed) stored = readEntitlement(parseJson(text));
  }
  settle();
});

/**
 * What people have bought on this device without an account. No server knows of it, so that a purchase made before
 * the record was read, or while it can't be, is added to the record and never takes its place.
 */
export const guestEntitlement = {
  /** Null until it has been looked for. */
  get: entitlement.get,
  subscribe: entitlement.subscribe,
  load,
  change(update: Change): void {
    waiting.push(update);
    if (stored) settle();
    else void load();
  },
};

function settle(): void {
  const held = waiting.reduce((known, change) => change(known), stored ?? NOTHING);
  if (stored && waiting.length > 0) {
    stored = held;
    waiting = [];
    void setKv(KEY, JSON.stringify(held));
  }
  entitlement.set(held);
}

function readEntitlement(record: unknown): GuestEntitlement {
  return {
    tier: oneOf(record, 'tier', MEMBERSHIP_TIERS) ?? NOTHING.tier,
    period: oneOf(record, 'period', MEMBERSHIP_PERIODS) ?? NOTHING.period,
    renewsAt: isoTimeOf(record, 'renewsAt'),
    compute: numberOf(record, 'compute', { min: 0 }) ?? NOTHING.compute,
  };
}
