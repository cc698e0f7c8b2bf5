/*
 * Opens a payment session at the cashier and later asks how it stands. `askStripeSession` yields
 * an order with a session id and the address of the page to pay on, or a reason; the caller hands
 * that id to `inquiryStripeSession` afterwards. The two report trouble differently: the first in a
 * result with `ok: false`, the second in the same shape as a real status, so its callers have to
 * look at `ok` and `paymentStatus`.
 */
import { siteRoot } from '@/kernel/env/site-root';
import { ask } from '@/kernel/net/ask';
import { numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { createHttp } from '@/kernel/net/http-client';
import { askCashier, type CashierOrder, cashierAddress } from './cashier-order';

export interface StripeCheckoutSession {
  sessionId: string;
  /** Of the page where one pays. */
  checkoutUrl: string;
}

interface StripeSessionRequest {
  /** Names the product. */
  lookupKey: string;
  /** Where the cashier leads when it is done. */
  successUrl: string;
  cancelUrl: string;
  customerEmail: string | null;
}

export interface StripeSessionStatus {
  /** The payment has settled. */
  ok: boolean;
  /**
   * The server's own word, such as "paid", or one in capitals that is set here when the inquiry
   * itself went wrong.
   */
  paymentStatus: string;
  statusDetail: string;
  /** In the smallest unit of the currency. */
  amountTotal?: number;
  currency?: string;
}

const CREATE_MS = 12_000;
const INQUIRY_MS = 8000;

export function askStripeSession({
  lookupKey,
  successUrl,
  cancelUrl,
  customerEmail,
}: StripeSessionRequest): Promise<CashierOrder<StripeCheckoutSession>> {
  // A null email becomes undefined, which JSON leaves out instead of sending a null.
  const body = {
    lookup_key: lookupKey,
    success_url: successUrl,
    cancel_url: cancelUrl,
    env: 'live',
    customer_email: customerEmail ?? undefined,
  };
  return askCashier({ path: '/stripe-api/create-checkout-session', body }, CREATE_MS, (answer) => {
    const sessionId = textOf(answer, 'sessionId');
    const checkoutUrl = cashierAddress(textOf(answer, 'url'));
    // A "success" without a session id, or with an address that `cashierAddress` turns down, is a
    // failure too: there would be no page to open.
    if (textOf(answer, 'status') === 'success' && sessionId && checkoutUrl) {
      return { ok: true, order: { sessionId, checkoutUrl } };
    }
    return { ok: false, reason: textOf(answer, 'message') ?? 'create_session_failed' };
  });
}

/** Never fails: what went wrong stands in the status. */
export async function inquiryStripeSession(sessionId: string): Promise<StripeSessionStatus> {
  const http = createHttp({ baseUrl: siteRoot(), timeoutMs: INQUIRY_MS });
  const query = { session_id: sessionId };
  const result = await ask({ http, path: '/stripe-api/session-status', query }, readSession);
  if (result.ok) return result.value;
  const { status } = result.failure;
  // Status 0 means that no answer came. Any other is passed on, so a 503 gives "HTTP_503".
  return status === 0
    ? { ok: false, paymentStatus: 'NETWORK_ERROR', statusDetail: 'network_error' }
    : { ok: false, paymentStatus: 'ERROR', statusDetail: `HTTP_${status}` };
}

function readSession(body: unknown): StripeSessionStatus {
  // A body that can't be understood ends here as well, since it has no such status. The result is
  // never null, so `ask` gets a value for every body.
  if (textOf(body, 'status') !== 'success') {
    const statusDetail = textOf(body, 'message') ?? 'failed';
    return { ok: false, paymentStatus: 'INQUIRY_FAILED', statusDetail };
  }
  // Without a `paymentStatus` the session counts as unpaid, and then `ok` is false whatever
  // `statusDetail` says.
  const paymentStatus = textOf(body, 'paymentStatus') ?? 'unpaid';
  const statusDetail = textOf(body, 'statusDetail') ?? 'open';
  // "paid" is enough by itself. "complete" with "no_payment_required" is ok as well, but
  // "complete" with "unpaid" is not.
  return withoutNone({
    // A session can be "complete" although the money has not arrived yet, or never will.
    ok: paymentStatus === 'paid' || (statusDetail === 'complete' && paymentStatus !== 'unpaid'),
    paymentStatus,
    statusDetail,
    amountTotal: numberOf(body, 'amountTotal'),
    currency: textOf(body, 'currency'),
  });
}
