import type { AntomMethodType } from '@/kernel/payments/antom/channels';
import type { OrderItem } from '@/kernel/payments/orders/order-item';

export type PayChannel = 'store' | 'stripe' | 'antom';

/** What somebody has asked to pay for, and how. */
export interface CheckoutPayOrder {
  mode: 'membership' | 'power_credits';
  /** The one of the mode counts. */
  planId: string;
  packId: string;
  payChannel?: PayChannel;
  forceStripe?: boolean;
  forceAntom?: boolean;
  antomMethod?: AntomMethodType;
  /** As the button shows it, in the currency of the method. */
  amountValue?: number;
  amountUsd?: number;
}

export function itemOfOrder({ mode, planId, packId }: CheckoutPayOrder): OrderItem {
  return mode === 'membership'
    ? { kind: 'membership', id: planId }
    : { kind: 'credits', id: packId };
}
