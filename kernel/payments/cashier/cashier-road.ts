import type { StopFlag } from './poll-until-paid';

/** What can be done with a payment that a cashier has prepared. */
export interface CashierRoad {
  orderId: string;
  open: () => Promise<boolean>;
  poll: (stop: StopFlag) => Promise<boolean>;
  isPaid: () => Promise<boolean>;
}
