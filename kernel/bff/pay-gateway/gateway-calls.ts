/*
 * Holds the calls to the pay gateway: announcing an order, confirming it, restoring purchases, and
 * reading orders and products. Each one builds a path with a body or query and hands it to
 * askGateway together with a reader that turns the unknown answer into a typed value. Most return
 * the Result, so that the caller sees the failure; the two fetch functions reduce it to null.
 */
import { listOf, numberOf, textOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import type { PurchaseSurface } from '@/kernel/platform/store-surface';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import { type GatewayOrder, gatewayProductId, readGatewayOrder } from './gateway-order';
import { askGateway } from './gateway-request';

const ORDERS_PATH = '/api/v1/payments/orders';

interface OrderRequest {
  /** "google", "apple" or "stripe". */
  channel: string;
  /**
   * May carry the prefix of the phone's store; it is cut off before sending, so that
   * "credits.1000" is what remains.
   */
  productId: string;
  surface: PurchaseSurface;
}

interface GatewayOrderPage {
  items: GatewayOrder[];
  /**
   * The gateway's own count, or the number of readable items when it sends none.
   */
  total: number;
  page: number;
  size: number;
}

interface GatewayOrderFilter {
  page?: number;
  size?: number;
  status?: string;
}

/** Announces a purchase, before anything is paid. */
export async function askNewGatewayOrder(request: OrderRequest): Promise<Result<GatewayOrder>> {
  const { channel, productId, surface } = request;
  // askGateway waits for the session too, but the body below is built before that. Without this
  // wait a user whose session is still being restored could be announced as a guest.
  await isSignedInSettled();
  const body = {
    channel,
    product_id: gatewayProductId(productId),
    surface,
    user_id: sessionUserId() ?? undefined,
  };
  return askGateway({ path: ORDERS_PATH, body }, readGatewayOrder);
}

/** Hands in the proof that an order was paid. */
export function askGatewayConfirm(
  orderId: number,
  evidence: string,
): Promise<Result<GatewayOrder>> {
  const path = `${ORDERS_PATH}/${orderId}/confirm`;
  return askGateway({ path, body: { evidence } }, readGatewayOrder);
}

/** The ids of the products that the user owns by these proofs. */
export function askGatewayRestore(
  provider: 'google_play' | 'apple_iap',
  evidence: readonly string[] = [],
): Promise<Result<string[]>> {
  const call = { path: '/api/v1/payments/restore', body: { provider, evidence } };
  return askGateway(call, (body) => {
    const readId = (id: unknown) => (typeof id === 'string' ? id : null);
    // A record without the list means that nothing is owned and gives an empty list; a body that
    // is no record gives null, as unreadable. Ids that are not texts are skipped.
    return isRecord(body) ? (listOf(body, 'owned_product_ids', readId) ?? []) : null;
  });
}

export function askGatewayOrders({
  page,
  size,
  status,
}: GatewayOrderFilter = {}): Promise<Result<GatewayOrderPage>> {
  // Zero and the empty text become null like a missing value, and then stay out of the query: page
  // 0 asks for the plain path.
  const query = { page: page || null, size: size || null, status: status || null };
  return askGateway({ path: ORDERS_PATH, query }, (body) => {
    if (!isRecord(body)) return null;
    // An order that cannot be read is left out and does not spoil the page. With three rows, one
    // of them unreadable, and no total from the gateway, total and size are both 2.
    const items = listOf(body, 'items', readGatewayOrder) ?? [];
    return {
      items,
      total: numberOf(body, 'total') ?? items.length,
      page: numberOf(body, 'page') ?? 1,
      size: numberOf(body, 'size') ?? items.length,
    };
  });
}

export function fetchGatewayOrderById(orderId: number): Promise<GatewayOrder | null> {
  // Null stands for an unknown order as well as for a failed request; the caller cannot tell them
  // apart.
  return askGateway({ path: `${ORDERS_PATH}/${orderId}` }, readGatewayOrder).then(valueOr(null));
}

/** As the gateway writes them: each has at least an id. @public */
export function fetchGatewayCatalog(surface: PurchaseSurface): Promise<JsonRecord[] | null> {
  const call = { path: '/api/v1/payments/catalog', query: { surface } };
  // Items are passed on whole, with fields that the app does not know. There is no empty list as a
  // fallback here, so a body without items gives null and not an empty catalog.
  return askGateway(call, (body) =>
    listOf(isRecord(body) ? body : null, 'items', (item) =>
      isRecord(item) && textOf(item, 'id') !== null ? item : null,
    ),
  ).then(valueOr(null));
}
