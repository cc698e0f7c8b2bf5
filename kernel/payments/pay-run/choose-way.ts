import type { CheckoutPayOrder } from './pay-order';

type PayWay = 'stripe' | 'antom' | 'store';

interface Device {
  isHarmony: boolean;
  /** It can pay through the phone's store. */
  hasStore: boolean;
}

/** Where the store is missing, a cashier takes its place, unless the order has ruled that out. */
export function choosePayWay(
  { payChannel, forceStripe, forceAntom }: CheckoutPayOrder,
  { isHarmony, hasStore }: Device,
): PayWay {
  if (payChannel === 'stripe' || forceStripe) return 'stripe';
  if (payChannel === 'antom' || forceAntom || isHarmony) return 'antom';
  return forceAntom === undefined && !hasStore ? 'antom' : 'store';
}
