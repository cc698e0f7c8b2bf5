import { inquiryAntomPayment } from '@/kernel/bff/antom';
import { askGatewayConfirm, fetchGatewayOrderById } from '@/kernel/bff/pay-gateway/gateway-calls';
import { inquiryStripeSession } from '@/kernel/bff/stripe';
import { isSettledStatus } from '@/kernel/payments/orders/order-status';
import type { OpenPayment } from './open-payments';

/** What the inquiry makes of a cashier that gave no answer, or none that can be understood. */
const NO_ANSWER = /^(NETWORK_ERROR|INQUIRY_FAILED|UNKNOWN|HTTP_\d+)$/;

/** The status with which the gateway says that nobody has paid. */
const NOT_PROVEN = 400;

/** "unknown" may still be paid: the cashier was not reached, or the money is on its way. */
type PaymentStatus = 'paid' | 'unpaid' | 'unknown';

export async function askPaymentStatus({
  cashier,
  id,
}: Pick<OpenPayment, 'cashier' | 'id'>): Promise<PaymentStatus> {
  if (cashier === 'stripe') {
    const { ok, paymentStatus, statusDetail } = await inquiryStripeSession(id);
    if (ok) return 'paid';
    return paymentStatus === 'unpaid' && statusDetail !== 'complete' ? 'unpaid' : 'unknown';
  }
  if (cashier === 'web') return askGatewayStatus(Number(id));
  const { ok, status } = await inquiryAntomPayment(id);
  if (ok) return 'paid';
  return NO_ANSWER.test(status) ? 'unknown' : 'unpaid';
}

/** The gateway settles an order only when it is asked to. */
async function askGatewayStatus(id: number): Promise<PaymentStatus> {
  const order = await fetchGatewayOrderById(id);
  if (!order) return 'unknown';
  const sessionId = order.intent?.sessionId;
  if (isSettledStatus(order.status) || !sessionId) return paidWhen(isSettledStatus(order.status));
  const confirmed = await askGatewayConfirm(id, JSON.stringify({ sessionId }));
  if (confirmed.ok) return paidWhen(isSettledStatus(confirmed.value.status));
  // A gateway that was out of reach says nothing: the user may have paid.
  return confirmed.failure.status === NOT_PROVEN ? 'unpaid' : 'unknown';
}

function paidWhen(isPaid: boolean): PaymentStatus {
  return isPaid ? 'paid' : 'unpaid';
}
