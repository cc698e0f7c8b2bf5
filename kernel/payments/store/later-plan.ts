import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { asText } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { planChange } from './plan-change';
import type { StorePurchase } from './purchase-ports';

/**
 * The membership that the store will begin when the present one ends, by the gateway's name; empty for none. The
 * gateway would hand it over at once, and take away what is paid for until then.
 */
const laterPlan = createKeptRecord<string>({
  prefix: 'orvanta.pay.later',
  empty: '',
  parse: asText,
});

export const loadLaterPlan = laterPlan.load;

export function noteLaterPlan(productId: string): void {
  void laterPlan.change(() => gatewayProductId(productId), { tellUser: false });
}

export function forgetLaterPlan(owner: string): void {
  void laterPlan.change(() => '', { bucket: owner, tellUser: false });
}

export function isLaterPlan({ productId }: StorePurchase, later: string): boolean {
  return later !== '' && gatewayProductId(productId) === later;
}

/** Whether a purchase is that later membership, and the store still lists the one that it waits for. */
export function waits(
  purchase: StorePurchase,
  listed: readonly StorePurchase[],
  later: string,
): boolean {
  return isLaterPlan(purchase, later) && planChange(purchase.productId, listed)?.isLater === true;
}
