/*
 * Places an order with one of the web cashiers and returns a ticket that holds both the way to the
 * cashier and a record of the payment. orderAtCashier picks the function for the cashier from a
 * table, and those functions bring the different answers into one CashierRoad. The gain is worked
 * out here too, so that the record itself says what the purchase brings.
 */
import type { CashierOrder } from '@/kernel/bff/cashier-order';
import type { PayCatalog } from '@/kernel/bff/pay-catalog/parse-pay-catalog';
import { antomRoad, createAntomPayOrder } from '@/kernel/payments/antom/antom-checkout';
import type { CashierRoad } from '@/kernel/payments/cashier/pay-at-cashier';
import { createStripeCheckoutSession, stripeRoad } from '@/kernel/payments/cashier/stripe-checkout';
import type { OpenPayment } from '@/kernel/payments/landing/open-payments';
import { type OrderItem, packOfItem, planOfItem } from '@/kernel/payments/orders/order-item';
import { payCatalog } from '@/kernel/payments/pay-catalog';
import { productIdFor } from '@/kernel/payments/store/product-ids';
import type { GuestGain } from '@/kernel/wallet/guest-record';
import type { CheckoutPayOrder } from './pay-order';
import { startWebCheckout } from './web-way';

/** A payment for which a cashier is open, or could be opened again. */
export interface PayTicket extends CashierRoad {
  /**
   * What is needed to recognise the payment later; its id is the orderId of the road.
   */
  payment: OpenPayment;
}

/** Prepares the payment. Nothing is paid by it yet. */
export async function orderAtCashier(
  cashier: OpenPayment['cashier'],
  order: CheckoutPayOrder,
): Promise<CashierOrder<PayTicket>> {
  const { item } = order;
  // Taken before the wait for the cashier, so a catalog that arrives meanwhile doesn't change what
  // this order promises.
  const gain = gainOf(item, payCatalog.get());
  const ordered = await ORDER_AT[cashier](order);
  if (!ordered.ok) return ordered;
  const road = ordered.order;
  const orderedAt = new Date().toISOString();
  return {
    ok: true,
    order: { ...road, payment: { id: road.orderId, cashier, item, gain, orderedAt } },
  };
}

/**
 * Typed by cashier, so a new one does not compile until it has its function here.
 */
const ORDER_AT: Record<
  OpenPayment['cashier'],
  (order: CheckoutPayOrder) => Promise<CashierOrder<CashierRoad>>
> = {
  stripe: orderAtStripe,
  antom: orderAtAntom,
  // Needs the product id alone; the method and price of the order are not passed on.
  web: ({ item }) => startWebCheckout(productIdFor(item.id)),
};

async function orderAtStripe({ item }: CheckoutPayOrder): Promise<CashierOrder<CashierRoad>> {
  const ordered = await createStripeCheckoutSession({ productId: item.id });
  return ordered.ok ? { ok: true, order: stripeRoad(ordered.order) } : ordered;
}

async function orderAtAntom({
  item: { kind, id },
  method,
  price,
}: CheckoutPayOrder): Promise<CashierOrder<CashierRoad>> {
  // Credits are sent without any billingCycle, as spreading false adds no key. For a membership
  // the id decides: "max_year" gives yearly, and an id without "year" gives monthly.
  const isMembership = kind === 'membership';
  const ordered = await createAntomPayOrder({
    productId: productIdFor(id),
    methodType: method,
    amountValue: price.amount,
    amountUsd: price.usd,
    productMode: kind,
    ...(isMembership && { billingCycle: id.includes('year') ? 'yearly' : 'monthly' }),
  });
  return ordered.ok ? { ok: true, order: antomRoad(ordered.order) } : ordered;
}

/** As the checkout shows it. */
function gainOf(item: OrderItem, catalog: PayCatalog): GuestGain {
  if (item.kind === 'credits') {
    const pack = packOfItem(item, catalog);
    // Base and bonus together. A pack that the catalog doesn't have counts as 0 and does not stop
    // the order.
    return { credits: pack ? pack.credits + pack.bonusCredits : 0 };
  }
  // A plan brings its bonus credits along with tier and period; an unknown plan brings 0 credits
  // and no tier.
  const plan = planOfItem(item, catalog);
  return plan
    ? { credits: plan.bonusCredits, tier: plan.tier, period: plan.period }
    : { credits: 0 };
}
