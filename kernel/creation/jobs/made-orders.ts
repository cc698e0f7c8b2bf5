import { createBroadcast } from '@/kernel/signals/broadcast';
import type { WorkOrder } from './work-orders';

interface MadeOrder {
  order: WorkOrder;
  /** All that was ordered for the same request is there. */
  isRequestDone: boolean;
}

/**
 * An order has become a work, here or in another tab. Who still holds its words as something to be sent lets go of them.
 */
export const madeOrders = createBroadcast<MadeOrder>();
