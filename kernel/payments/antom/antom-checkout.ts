import { type AntomPayOrder, askAntomOrder, inquiryAntomPayment } from '@/kernel/bff/antom';
import type { CashierOrder } from '@/kernel/bff/cashier-order';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { openCashier } from '@/kernel/payments/cashier/open-cashier';
import { type CashierRoad, payAtCashier } from '@/kernel/payments/cashier/pay-at-cashier';
import { type PollOptions, pollUntilPaid } from '@/kernel/payments/cashier/poll-until-paid';
import type { CheckoutResult } from '@/kernel/payments/checkout-result';
import { readSession } from '@/kernel/session/session-store';
import { getAntomChannelName } from './channel-name';
import { ANTOM_CHANNEL_MAP, type AntomMethodType } from './channels';

export interface AntomOrderRequest {
  /** Of the phone's store. */
  productId: string;
  methodType: AntomMethodType;
  /** In major units of the channel's currency. */
  amountValue: number;
  amountUsd: number;
  productMode: 'credits' | 'membership';
  billingCycle?: 'monthly' | 'yearly' | 'onetime';
  orderDescription?: string;
}

/** Prepares a payment with one of the channels. Nothing is paid by it yet. */
export async function createAntomPayOrder(
  request: AntomOrderRequest,
): Promise<CashierOrder<AntomPayOrder>> {
  const { productId, methodType, amountValue, amountUsd, productMode } = request;
  // Without a price there is nothing to pay, and the product would be free.
  if (!(amountValue > 0)) return { ok: false, reason: 'create_failed' };
  const session = readSession();
  const isSignedIn = session.kind === 'signed-in';
  // The service may know methods that this release doesn't.
  const channel = ANTOM_CHANNEL_MAP[methodType] ?? ANTOM_CHANNEL_MAP.ALIPAY_CN;
  return askAntomOrder({
    env: 'production',
    paymentMethodType: methodType,
    amountValue,
    amountUSD: amountUsd,
    productMode,
    billingCycle: request.billingCycle ?? (productMode === 'membership' ? 'monthly' : 'onetime'),
    currency: channel.currency,
    terminalType: 'APP',
    buyerId: isSignedIn ? session.userId : 'guest-app-user',
    username: (isSignedIn && session.username) || '',
    packageId: productId,
    orderDescription:
      request.orderDescription ??
      `Orvanta: ${productId} via ${getAntomChannelName(channel, activeLocale())}`,
  });
}

/** The page first, then the wallet app. */
export function launchAntomCashier({
  cashierUrl,
  schemeUrl,
}: Pick<AntomPayOrder, 'cashierUrl' | 'schemeUrl'>): Promise<boolean> {
  return openCashier(cashierUrl, schemeUrl);
}

export function pollAntomPaymentUntilSettled(
  paymentRequestId: string,
  options?: PollOptions,
): Promise<boolean> {
  const isReturn = (link: string) => link.includes(paymentRequestId) || link.includes('pay/result');
  return pollUntilPaid({ isPaid: () => isPaid(paymentRequestId), isReturn }, options);
}

/** For hosts without a checkout: the whole way in one call. @public */
export function checkoutAntomProduct(request: AntomOrderRequest): Promise<CheckoutResult> {
  return payAtCashier(createAntomPayOrder(request), antomRoad);
}

export function antomRoad(order: AntomPayOrder): CashierRoad {
  const { paymentRequestId } = order;
  return {
    orderId: paymentRequestId,
    open: () => launchAntomCashier(order),
    poll: (stop) => pollAntomPaymentUntilSettled(paymentRequestId, { stop }),
    isPaid: () => isPaid(paymentRequestId),
  };
}

async function isPaid(paymentRequestId: string): Promise<boolean> {
  return (await inquiryAntomPayment(paymentRequestId)).ok;
}
