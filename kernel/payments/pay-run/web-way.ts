/*
 * Orders a product at the pay gateway and turns the answer into a road that the pay run can open
 * and ask about. A refusal becomes a reason for the caller to tell. Nothing is opened here: the
 * road opens its page when it is told to.
 */
import { type CashierOrder, cashierAddress } from '@/kernel/bff/cashier-order';
import { askNewGatewayOrder } from '@/kernel/bff/pay-gateway/gateway-calls';
import type { CashierRoad } from '@/kernel/payments/cashier/pay-at-cashier';
import { gatewayFailReason } from '@/kernel/payments/checkout-result';
import { isPaymentSettled } from '@/kernel/payments/landing/payment-status';
import { payCatalog } from '@/kernel/payments/pay-catalog';
import { storeChannel } from '@/kernel/payments/store/store-channel';
import { openInBrowser } from '@/kernel/platform/open-in-browser';
import { storeSurface } from '@/kernel/platform/store-surface';

/** Where no phone's store sells, the pay gateway has a page for it. Only accounts have orders there. */
export async function startWebCheckout(productId: string): Promise<CashierOrder<CashierRoad>> {
  const surface = storeSurface();
  const channel = storeChannel(surface, payCatalog.get().channels);
  const ordered = await askNewGatewayOrder({ channel, productId, surface });
  if (!ordered.ok) {
    const { status, error } = ordered.failure;
    return { ok: false, reason: gatewayFailReason(status, error) };
  }
  const { id, intent } = ordered.value;
  const { sessionId } = intent ?? {};
  const checkoutUrl = cashierAddress(intent?.checkoutUrl);
  // An order can come back without an intent, and then both values are undefined. The session id
  // is needed for the order to count as payable, though the road doesn't carry it.
  if (!checkoutUrl || !sessionId) return { ok: false, reason: 'provider_not_enabled' };
  const road: CashierRoad = {
    orderId: `${id}`,
    open: () => openInBrowser(checkoutUrl),
    // This page isn't polled: the next press asks whether it was paid.
    poll: async () => false,
    // Asks by the gateway's own order id as text, so order 9 is asked for as "9".
    isPaid: () => isPaymentSettled({ cashier: 'web', id: `${id}` }),
  };
  return { ok: true, order: road };
}
