import type { CashierOrder } from '@/kernel/bff/cashier-order';
import { askProfileMe } from '@/kernel/bff/profile';
import {
  askStripeSession,
  inquiryStripeSession,
  type StripeCheckoutSession,
} from '@/kernel/bff/stripe';
import { siteRoot } from '@/kernel/env/site-root';
import type { Result } from '@/kernel/net/result';
import { productIdFor } from '@/kernel/payments/store/product-ids';
import type { Session } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import type { CashierRoad } from './cashier-road';
import { openCashier } from './open-cashier';
import { pollUntilPaid } from './poll-until-paid';

/**
 * Prepares the page where somebody pays by card for a pack or a plan, which may be named by its product in the phone's
 * store. Nothing is paid by it yet.
 */
export async function createStripeCheckoutSession(
  productId: string,
): Promise<CashierOrder<StripeCheckoutSession>> {
  const buyer = await emailOf(readSession());
  if (!buyer.ok) return { ok: false, reason: 'network_error' };
  return askStripeSession({
    lookupKey: productIdFor(productId.trim()),
    ...getStripeCallbackUrls(),
    customerEmail: buyer.value,
  });
}

function getStripeCallbackUrls(): { successUrl: string; cancelUrl: string } {
  const page = `${siteRoot()}/vip.html`;
  return {
    // Stripe puts the id there itself, and knows the braces only as they are.
    successUrl: `${page}?session_id={CHECKOUT_SESSION_ID}&status=success&from=app`,
    cancelUrl: `${page}?status=cancelled&from=app`,
  };
}

export function stripeRoad({ sessionId, checkoutUrl }: StripeCheckoutSession): CashierRoad {
  const isPaid = async () => (await inquiryStripeSession(sessionId)).ok;
  const isReturn = (link: string) => link.includes(sessionId) || link.includes('stripe-result');
  return {
    orderId: sessionId,
    open: () => openCashier(checkoutUrl),
    poll: (stop) => pollUntilPaid({ isPaid, isReturn }, stop),
    isPaid,
  };
}

/**
 * The cashier knows people by nothing else: what an account pays for without it might reach nobody. Some sign in with
 * it for a name, and a session may have come without it.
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
