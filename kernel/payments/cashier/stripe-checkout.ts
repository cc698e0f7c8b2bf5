import type { CashierOrder } from '@/kernel/bff/cashier-order';
import { askProfileMe } from '@/kernel/bff/profile';
import {
  askStripeSession,
  inquiryStripeSession,
  type StripeCheckoutSession,
} from '@/kernel/bff/stripe';
import { siteRoot } from '@/kernel/env/site-root';
import type { Result } from '@/kernel/net/result';
import type { CheckoutResult } from '@/kernel/payments/checkout-result';
import { productIdFor } from '@/kernel/payments/store/product-ids';
import type { Session } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { openCashier } from './open-cashier';
import { type CashierRoad, payAtCashier } from './pay-at-cashier';
import { type PollOptions, pollUntilPaid } from './poll-until-paid';

interface StripeProduct {
  /** Of a pack or a plan, or its product in the phone's store. */
  productId: string;
  customerEmail?: string;
}

/** For lists of ways to pay. @public */
export const STRIPE_CHANNEL_META = {
  key: 'stripe',
  currency: 'USD',
  nameZh: 'Stripe 全球支付',
  nameEn: 'Stripe Global Pay',
  badgeZh: '银行卡 / Google Pay',
  badgeEn: 'Cards / Google Pay',
  subtitleZh: '安全支持全球信用卡与借记卡',
  subtitleEn: 'Global credit & debit cards with high security',
} as const;

/** Prepares the page where somebody pays by card. Nothing is paid by it yet. */
export async function createStripeCheckoutSession({
  productId,
  customerEmail,
}: StripeProduct): Promise<CashierOrder<StripeCheckoutSession>> {
  const buyer: Result<string | null> = customerEmail
    ? { ok: true, value: customerEmail }
    : await emailOf(readSession());
  if (!buyer.ok) return { ok: false, reason: 'network_error' };
  return askStripeSession({
    lookupKey: productIdFor(productId.trim()),
    ...getStripeCallbackUrls(),
    customerEmail: buyer.value,
  });
}

export function getStripeCallbackUrls(): { successUrl: string; cancelUrl: string } {
  const page = `${siteRoot()}/vip.html`;
  return {
    // Stripe puts the session's id in place of the braces, which it doesn't recognize when they are encoded.
    successUrl: `${page}?session_id={CHECKOUT_SESSION_ID}&status=success&from=app`,
    cancelUrl: `${page}?status=cancelled&from=app`,
  };
}

export function launchStripeCashier(checkoutUrl: string): Promise<boolean> {
  return openCashier(checkoutUrl);
}

export function pollStripePaymentUntilSettled(
  sessionId: string,
  options?: PollOptions,
): Promise<boolean> {
  const isReturn = (link: string) => link.includes(sessionId) || link.includes('stripe-result');
  return pollUntilPaid({ isPaid: () => isPaid(sessionId), isReturn }, options);
}

/** For products outside of the shelves. @public */
export function checkoutStripeProduct(product: StripeProduct): Promise<CheckoutResult> {
  return payAtCashier(createStripeCheckoutSession(product), stripeRoad);
}

export function stripeRoad({ sessionId, checkoutUrl }: StripeCheckoutSession): CashierRoad {
  return {
    orderId: sessionId,
    open: () => launchStripeCashier(checkoutUrl),
    poll: (stop) => pollStripePaymentUntilSettled(sessionId, { stop }),
    isPaid: () => isPaid(sessionId),
  };
}

async function isPaid(sessionId: string): Promise<boolean> {
  return (await inquiryStripeSession(sessionId)).ok;
}

/**
 * Stripe knows a buyer only by the e-mail address: without it, what was paid might reach no account. A session may have
 * come without the address, and some people have it as their user name.
 */
async function emailOf(session: Session): Promise<Result<string | null>> {
  if (session.kind === 'guest') return { ok: true, value: null };
  const { username, email } = session;
  const known = username?.includes('@') ? username : email;
  if (known) return { ok: true, value: known };
  const profile = await askProfileMe();
  if (!profile.ok) return profile;
  return { ok: true, value: profile.value.email };
}
