import type { CashierOrder } from '@/kernel/bff/cashier-order';
import type { CheckoutResult } from '@/kernel/payments/checkout-result';
import { walletStore } from '@/kernel/wallet/wallet-store';
import type { StopFlag } from './poll-until-paid';

/** What can be done with a payment that a cashier has prepared. */
export interface CashierRoad {
  orderId: string;
  open: () => Promise<boolean>;
  poll: (stop: StopFlag) => Promise<boolean>;
  isPaid: () => Promise<boolean>;
}

/** A whole payment in a web cashier, from the order to the credits. */
export async function payAtCashier<Order>(
  ordering: Promise<CashierOrder<Order>>,
  roadOf: (order: Order) => CashierRoad,
): Promise<CheckoutResult> {
  const ordered = await ordering;
  if (!ordered.ok) return ordered;
  const { orderId, open, poll, isPaid } = roadOf(ordered.order);
  const stop = { stopped: false };
  // Before the page opens: the app may sleep behind it.
  const polling = poll(stop);
  if (!(await open())) {
    stop.stopped = true;
    return { ok: false, reason: 'launch_failed' };
  }
  if (!(await polling) && !(await isPaid())) {
    return { ok: false, reason: 'payment_pending', pending: true };
  }
  void walletStore.reread();
  return { ok: true, orderId, status: 'completed' };
}
