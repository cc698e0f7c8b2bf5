import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrency } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { getSmartDefaultAntomChannel } from '@/kernel/payments/antom/default-channel';
import type { OrderItem } from '@/kernel/payments/orders/order-item';
import { useValue } from '@/kernel/signals/use-value';
import type { CheckoutPayOrder } from './pay-order';
import { createPayRun, type SettledOrder } from './pay-run';

interface PayRunOptions {
  /** The checkout is in front. */
  visible: boolean;
  /** What was bought has arrived, and the checkout is no longer needed. */
  onClose: () => void;
  onSuccess?: (settled: SettledOrder) => void;
}

export interface CheckoutPayRun {
  /** An answer is awaited: nothing else can be ordered meanwhile. */
  pending: boolean;
  /** A cashier was opened: the next press asks whether it was paid. */
  hasTicket: boolean;
  /** What the phone's store has taken and not brought yet. */
  awaited: OrderItem | null;
  /** The user has chosen something else. What was paid by then lands all the same. */
  dropTicket: () => void;
  /** What becomes of it is told by toasts. */
  pay: (order: CheckoutPayOrder) => void;
}

/** Takes a checkout's orders from the press to what they bring. */
export function useCheckoutPayRun({ visible, onClose, onSuccess }: PayRunOptions): CheckoutPayRun {
  const [run] = useState(createPayRun);
  const { pending, ticket, awaited } = useValue(run);
  const finish = useEffectEvent((settled: SettledOrder) => {
    onSuccess?.(settled);
    onClose();
  });
  useEffect(() => {
    if (visible) return run.show((settled) => finish(settled));
  }, [visible, run]);
  const method = getSmartDefaultAntomChannel(useLocale(), useCurrency());
  return {
    pending,
    hasTicket: ticket !== null,
    awaited,
    dropTicket: run.dropTicket,
    pay: (order) => void run.pay({ antomMethod: method, ...order }),
  };
}
