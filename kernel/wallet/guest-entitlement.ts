import { parseJson } from '@/kernel/net/parse-json';
import { inOneTab } from '@/kernel/platform/one-tab';
import { createCell } from '@/kernel/signals/cell';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { hasRefusedKv, readKv, setKv } from '@/kernel/storage/kv-store';
import { type GuestEntitlement, NOTHING, readEntitlement } from './guest-record';

type Change = (held: GuestEntitlement) => GuestEntitlement;

const KEY = 'orvanta.guest.entitlement';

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

function applied(changes: readonly Change[], held: GuestEntitlement): GuestEntitlement {
  return changes.reduce((known, change) => change(known), held);
}

function show(): void {
  entitlement.set(applied(waiting, stored ?? NOTHING));
}
