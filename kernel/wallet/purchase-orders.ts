import type { JsonRecord } from '@/kernel/net/values';
import { createOrderBook } from './order-book';
import type { Order } from './order-life';

/** Something that was bought with credits or earnings. */
export interface PurchaseOrder extends Order {
  /** What is bought. There may be several wishes for it. */
  what: string;
  /** What tells this purchase from earlier ones, and what its user wrote for it. */
  before: JsonRecord;
}

export const purchaseOrders = createOrderBook<PurchaseOrder>('orvanta.wallet.orders');
