import { askGatewayOrders } from '@/kernel/bff/pay-gateway/gateway-calls';
import { withoutNone } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { createAccountValue } from '@/kernel/session/account-value';
import type { Source } from '@/kernel/signals/cell';
import { joinSources } from '@/kernel/signals/joined-source';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { type OrderItem, orderReference } from './order-item';
import {
  joinReceipts,
  type OrderReceipt,
  readReceipts,
  receiptOfOrder,
  withReceipt,
} from './receipt-record';

type Receipts = readonly OrderReceipt[];

const ORDERS_READ = 30;

const keptReceipts = createKeptRecord<Receipts>({
  prefix: 'orvanta.pay.order.receipt',
  empty: [],
  parse: readReceipts,
});

/** The receipts of what was bought on this device. */
export const deviceReceipts: Source<Receipts | null> = keptReceipts;

/** The account's, from whatever device. All guests are one user to the gateway, so that none may see any. */
const gatewayReceipts = createAccountValue<Receipts>({
  async read() {
    const page = await askGatewayOrders({ size: ORDERS_READ });
    if (!page.ok) return page;
    const receipts = page.value.items.map(receiptOfOrder);
    return { ok: true, value: receipts.filter((receipt) => receipt !== null) };
  },
  guest: [],
});

/** The purchases that the present user can quote, the newest first. Who follows it has them read. */
export const orderReceipts: Source<Receipts> = joinSources(
  keptReceipts,
  gatewayReceipts,
  (kept, { value }) => joinReceipts(kept ?? [], value ?? []),
);

/** Nothing is kept of a purchase that settles for another workspace than the present one. */
export async function keepOrderReceipt(
  orderNumber: number,
  item?: OrderItem | null,
  owner: WorkspaceBucket = workspaceCacheBucket(),
  { at = new Date().toISOString(), outTradeNo, token }: Partial<OrderReceipt> = {},
): Promise<void> {
  const reference = orderReference(orderNumber);
  if (!reference || !stillCurrentWorkspace(owner)) return;
  const receipt = withoutNone({ reference, at, item, outTradeNo, token });
  await keptReceipts.change((receipts) => withReceipt(receipts, receipt));
}

/** As the device has them at this moment, where another tab may just have kept one. */
export function readOrderReceipts(): Promise<Receipts> {
  return keptReceipts.readNow();
}

/** Those that the device keeps: what can be cleared. */
export function loadOrderReceipts(): Promise<Receipts> {
  return keptReceipts.load();
}

export async function clearOrderReceipts(
  bucket: WorkspaceBucket = workspaceCacheBucket(),
): Promise<{ cleared: number; returning: number }> {
  const { landing, own } = await keptReceipts.clearIn(bucket);
  // The gateway's orders go as well, until somebody asks for them again.
  if (stillCurrentWorkspace(bucket)) gatewayReceipts.release();
  return landing === 'kept'
    ? { cleared: own.length, returning: 0 }
    : { cleared: 0, returning: own.length };
}

/** Reads the account's orders anew; the value is what `orderReceipts` then holds. */
export async function syncOrdersFromGateway(): Promise<Result<Receipts>> {
  const [{ failure }] = await Promise.all([gatewayReceipts.load(true), keptReceipts.load()]);
  return failure ? { ok: false, failure } : { ok: true, value: orderReceipts.get() };
}
