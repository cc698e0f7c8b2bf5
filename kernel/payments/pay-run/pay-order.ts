import type { AntomMethodType } from '@/kernel/payments/antom/channels';
import type { OrderItem } from '@/kernel/payments/orders/order-item';

export type PayChannel = 'store' | 'stripe' | 'antom';

/** What somebody has asked to pay for, and how. */
export interface CheckoutPayOrder {
  item: OrderItem;
  channel: PayChannel;
  /** Of Antom. */
  method: AntomMethodType;
  /** As the button shows it, and in US dollars. */
  price: { amount: number; usd: number };
}
