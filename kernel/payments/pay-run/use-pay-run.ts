import { useEffect, useEffectEvent, useState } from 'react';
import type { OrderItem } from '@/kernel/payments/orders/order-item';
import { useValue } from '@/kernel/signals/use-value';
import type { CheckoutPayOrder } from './pay-order';
import { createPayRun } from './pay-run';

export interface CheckoutPayRun {
  /** An answer is awaited: nothing else can be ordered meanwhile. */
  pending: boolean;
  /** A cashier was opened: the next press asks whether it was paid. */
  hasTicket: boolean;
  /** The user has chosen something else. What was paid by then lands all the same. */
  dropTicket: () => void;
  /** What becomes of it is told by toasts. */
  pay: (order: CheckoutPayOrder) => void;
}

/** Takes a checkout's orders from the press to what they bring, while it is in front. */
export function useCheckoutPayRun(
  visible: boolean,
  onArrived: (item: OrderItem) => void,
): CheckoutPayRun {
  const [run] = useState(createPayRun);
  const { pending, ticket, isHeldBack } = useValue(run);
  const finish = useEffectEvent(onArrived);
  useEffect(() => {
    if (visible) return run.show((item) => finish(item));
  }, [visible, run]);
  return {
    pending,
    hasTicket: ticket !== null && !isHeldBack,
    dropTicket: run.dropTicket,
    pay: (order) => void run.pay(order),
  };
}
