import { MEMBERSHIP_PERIODS, MEMBERSHIP_TIERS } from '@/kernel/bff/membership';
import { isoTimeOf, listOf, numberOf, oneOf, recordOf, textOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { type OrderItem, readOrderItem } from '@/kernel/payments/orders/order-item';
import { getKv, listKv } from '@/kernel/storage/kv-store';
import type { GuestGain } from '@/kernel/wallet/guest-record';
import {
  GUEST_BUCKET,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** "web" is the pay gateway's own page. */
const CASHIERS = ['stripe', 'antom', 'web'] as const;

/** A payment for which a cashier was opened, and whose purchase has not arrived yet. */
export interface OpenPayment {
  /** The id by which its cashier knows the payment. */
  id: string;
  cashier: (typeof CASHIERS)[number];
  item: OrderItem;
  /** What the screen promised for it. The server gives it to accounts; guests get it from here. */
  gain: GuestGain;
  /** ISO 8601. */
  orderedAt: string;
}

const PREFIX = 'orvanta.pay.open';
const MOST_KEPT = 20;

/** The newest first. Whoever may have paid while nobody looked finds it here. */
export const openPayments = createKeptRecord<readonly OpenPayment[]>({
  prefix: PREFIX,
  empty: [],
  parse: readPayments,
});

/**
 * Notes a payment before it can be made. False when nobody would find it again: the device can't say what it holds, or
 * can't keep the payment of a guest, of which no server knows.
 */
export async function noteOpenPayment(
  payment: OpenPayment,
  owner: WorkspaceBucket,
): Promise<boolean> {
  const withIt = (payments: readonly OpenPayment[]) => [payment, ...payments].slice(0, MOST_KEPT);
  let isKept = false;
  const onLanded = (landed: boolean) => {
    isKept = landed;
  };
  const noted = await openPayments.change(withIt, { bucket: owner, tellUser: false, onLanded });
  return noted !== null && (isKept || owner !== GUEST_BUCKET);
}

export async function dropOpenPayment(id: string, owner: WorkspaceBucket): Promise<void> {
  const without = (payments: readonly OpenPayment[]) => payments.filter((one) => one.id !== id);
  await openPayments.change(without, { bucket: owner, tellUser: false });
}

/** Who else uses this device and has it waiting; null for nobody. */
export async function findOtherPayer(id: string): Promise<string | null> {
  const keys = (await listKv()).filter((key) => key.startsWith(`${PREFIX}.`));
  for (const bucket of keys.map((key) => key.slice(PREFIX.length + 1))) {
    if (stillCurrentWorkspace(bucket)) continue;
    const payments = readPayments(parseJson(await getKv(`${PREFIX}.${bucket}`)));
    if (payments?.some((payment) => payment.id === id)) return bucket;
  }
  return null;
}

function readPayments(stored: unknown): readonly OpenPayment[] | null {
  return listOf(stored, [], readPayment, { max: MOST_KEPT });
}

function readPayment(row: unknown): OpenPayment | null {
  const id = textOf(row, 'id');
  const cashier = oneOf(row, 'cashier', CASHIERS);
  const item = readOrderItem(recordOf(row, 'item'));
  const orderedAt = isoTimeOf(row, 'orderedAt');
  const gain = recordOf(row, 'gain');
  if (!id || !cashier || !item || !orderedAt || !gain) return null;
  const tier = oneOf(gain, 'tier', MEMBERSHIP_TIERS);
  const period = oneOf(gain, 'period', MEMBERSHIP_PERIODS);
  const credits = numberOf(gain, 'credits', { min: 0 }) ?? 0;
  return {
    id,
    cashier,
    item,
    orderedAt,
    gain: { credits, ...(tier && period && { tier, period }) },
  };
}
