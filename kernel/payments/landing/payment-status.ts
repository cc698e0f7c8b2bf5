import { inquiryAntomPayment } from '@/kernel/bff/antom';
import { askGatewayConfirm, fetchGatewayOrderById } from '@/kernel/bff/pay-gateway/gateway-calls';
import { inquiryStripeSession } from '@/kernel/bff/stripe';
import { isSettledStatus } from '@/kernel/payments/orders/order-status';
import type { OpenPayment } from './open-payments';

/**
 * Asks the cashier. False is never a "no": the user may still pay, the money may be on its way, or the cashier was not
 * reached.
 */
export async function isPaymentSettled({
  cashier,
  id,
}: Pick<OpenPayment, 'cashier' | 'id'>): Promise<boolean> {
  if (cashier === 'stripe') return (await inquiryStripeSession(id)).ok;
  if (cashier === 'antom') return (await inquiryAntomPayment(id)).ok;
  return isOrderSettled(Number(id));
}

/** The gateway settles an order only when it is asked to. */
async function isOrderSettled(id: number): Promise<boolean> {
  const order = await fetchGatewayOrderById(id);
  if (!order) return false;
  const sessionId = order.intent?.sessionId;
  if (isSettledStatus(order.status) || !sessionId) return isSettledStatus(order.status);
  const confirmed = await askGatewayConfirm(id, JSON.stringify({ sessionId }));
  return confirmed.ok && isSettledStatus(confirmed.value.status);
}
