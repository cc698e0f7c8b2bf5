import type { GatewayOrder } from '@/kernel/bff/pay-gateway/gateway-order';
import { listOf, textOf, withoutNone } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';
import { itemOfProduct, type OrderItem, orderReference, readOrderItem } from './order-item';

/** A settled purchase, or an order that the gateway knows. */
export interface OrderReceipt {
  /** The order number. */
  reference: string;
  /** ISO 8601; empty when it is not known. */
  at: string;
  item?: OrderItem;
  /** Of the purchase in the phone's store. */
  token?: string;
  /** Only the gateway knows the rest. */
  outTradeNo?: string;
  status?: string;
  channel?: string;
  productId?: string;
}

type Receipts = readonly OrderReceipt[];

/** How many receipts the device keeps at most. */
const MOST_KEPT = 10;
const MOST_SHOWN = 20;

export function readReceipts(stored: unknown): Receipts | null {
  // Earlier releases kept one alone.
  const rows = isRecord(stored) ? [stored] : stored;
  return listOf(rows, [], readReceipt, { max: MOST_KEPT });
}

export function receiptOfOrder(order: GatewayOrder): OrderReceipt | null {
  const reference = orderReference(order.id);
  if (!reference) return null;
  return withoutNone({
    reference,
    at: order.created_at ?? '',
    item: itemOfProduct(order.product_id),
    outTradeNo: order.out_trade_no,
    status: order.status,
    channel: order.channel,
    productId: order.product_id,
  });
}

/** The newest first, as one list of at most ten. */
export function withReceipt(receipts: Receipts, added: OrderReceipt): Receipts {
  const others = receipts.filter(({ reference }) => reference !== added.reference);
  return [added, ...others].slice(0, MOST_KEPT);
}

/** Each order once, the newest first. What the device knows of one counts, and the gateway adds the rest. */
export function joinReceipts(kept: Receipts, ofGateway: Receipts): Receipts {
  const joined: OrderReceipt[] = [];
  for (const receipt of [...ofGateway, ...kept]) {
    const at = joined.findIndex((known) => isSameOrder(known, receipt));
    if (at < 0) joined.push(receipt);
    else joined[at] = { ...joined[at], ...receipt };
  }
  return joined.sort((one, other) => timeOf(other) - timeOf(one)).slice(0, MOST_SHOWN);
}

/** What a web cashier has sold goes by its payment's id: its number here and the gateway's are not the same. */
function isSameOrder(one: OrderReceipt, other: OrderReceipt): boolean {
  const isSameTrade = one.outTradeNo !== undefined && one.outTradeNo === other.outTradeNo;
  return isSameTrade || one.reference === other.reference;
}

function readReceipt(row: unknown): OrderReceipt | null {
  const reference = orderReference(Number(textOf(row, 'reference')));
  if (!reference) return null;
  return withoutNone({
    reference,
    at: textOf(row, 'at') ?? '',
    item: isRecord(row) ? readOrderItem(row.item) : null,
    token: textOf(row, 'token'),
    outTradeNo: textOf(row, 'outTradeNo'),
    status: textOf(row, 'status'),
    channel: textOf(row, 'channel'),
    productId: textOf(row, 'productId'),
  });
}

/** One without a readable time is the oldest. */
function timeOf({ at }: OrderReceipt): number {
  return Date.parse(at) || 0;
}
