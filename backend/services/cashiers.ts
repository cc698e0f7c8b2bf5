/*
 * Plays two web cashiers that share one set of payments and one payment page. An order creates an
 * unpaid payment and answers with the page's address; posting the form there marks it paid,
 * settles the order for a known buyer and leads back to the app. The status routes only read the
 * payments, so the app learns the outcome by asking.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Account } from '../accounts.ts';
import { readTexts } from '../http.ts';
import type { Platform } from '../platform.ts';
import { productNamed, shortProductId } from '../products.ts';

interface Payment {
  channel: 'stripe' | 'antom';
  /** "credits.5000" */
  productId: string;
  /** Whoever pays without an account gets nothing here: the app keeps what guests buy. */
  buyer?: Account;
  /** Of the app that has ordered it, to which the cashier leads back. */
  origin?: string;
  /**
   * Starts false in begin and turns true once, when the form is posted; nothing sets it back.
   */
  isPaid: boolean;
}

/** The two web cashiers. Nobody is signed in there: an order names its buyer. */
export function cashiers({ accounts, orders }: Platform): Hono {
  const service = new Hono();
  const payments = new Map<string, Payment>();

  /** The id of the new payment, and the address where it is paid. */
  function begin(prefix: string, payment: Omit<Payment, 'isPaid'>, askedAt: string) {
    // Both cashiers count together: cs_live_1001 may be followed by pr-1002. The size can serve as
    // a counter because payments are never removed.
    const id = `${prefix}${1001 + payments.size}`;
    payments.set(id, { ...payment, isPaid: false });
    return { id, page: new URL(`/cashier/${id}`, askedAt).href };
  }

  service.post('/stripe-api/create-checkout-session', async (context) => {
    const { lookup_key, success_url, cancel_url, customer_email } = await readTexts(context);
    if (!lookup_key || !success_url || !cancel_url) {
      // Failures are told in the body with status 200, so a caller has to read status there.
      return context.json({ status: 'error', message: 'No such product' });
    }
    // An address without an account is no error: the buyer stays undefined and the payment goes on
    // as a guest's.
    const buyer = customer_email ? accounts.find(customer_email) : undefined;
    const productId = shortProductId(lookup_key);
    const origin = context.req.header('origin');
    const payment = { channel: 'stripe', productId, buyer, origin } as const;
    const { id, page } = begin('cs_live_', payment, context.req.url);
    return context.json({ status: 'success', sessionId: id, url: page });
  });

  service.get('/stripe-api/session-status', (context) => {
    const payment = payments.get(context.req.query('session_id') ?? '');
    // An unknown session gets the same answer as an open one.
    if (!payment?.isPaid) {
      return context.json({ status: 'success', paymentStatus: 'unpaid', statusDetail: 'open' });
    }
    // In cents. Rounding is needed because 19.99 * 100 falls just short of 1999 in floating point.
    // A product that is not found counts as 0.
    const amountTotal = Math.round((productNamed(payment.productId)?.price_usd ?? 0) * 100);
    const paid = { paymentStatus: 'paid', statusDetail: 'complete', amountTotal, currency: 'usd' };
    return context.json({ status: 'success', ...paid });
  });

  service.post('/payment/pay', async (context) => {
    const { packageId, paymentMethodType, currency, buyerId } = await readTexts(context);
    if (!packageId || !paymentMethodType || !currency) {
      return context.json({ status: 'fail', data: { result: { resultMessage: 'Bad order' } } });
    }
    const buyer = accounts.withId(buyerId);
    const productId = shortProductId(packageId);
    const origin = context.req.header('origin');
    const payment = { channel: 'antom', productId, buyer, origin } as const;
    const { id, page } = begin('pr-', payment, context.req.url);
    return context.json({ status: 'success', paymentRequestId: id, data: { normalUrl: page } });
  });

  service.post('/payment/inquiryPayment', async (context) => {
    const { paymentRequestId = '' } = await readTexts(context);
    // An unknown request also counts as still processing.
    const paymentStatus = payments.get(paymentRequestId)?.isPaid ? 'SUCCESS' : 'PROCESSING';
    return context.json({ status: 'success', data: { paymentRequestId, paymentStatus } });
  });

  service.get('/cashier/:id', (context) => {
    const id = context.req.param('id');
    const payment = payments.get(id);
    if (!payment) return context.html(cashierPage('There is no such payment.'), 404);
    // The form has no action, so it posts to this same address. A paid payment shows no button.
    // Cancelling changes nothing: the link leads back to the app, or to this page if no origin is
    // known.
    return context.html(
      payment.isPaid
        ? cashierPage('Paid. You can go back to the app.')
        : cashierPage(
            payment.productId,
            html`<form method="post"><button>Pay</button></form>
              <a href="${wayBack(id, payment) ?? context.req.path}">Cancel</a>`,
          ),
    );
  });

  service.post('/cashier/:id', (context) => {
    const id = context.req.param('id');
    const payment = payments.get(id);
    // Posting twice, say by a second click or a reload, must not credit the buyer again; the
    // second time only the redirect follows.
    if (payment && !payment.isPaid) {
      payment.isPaid = true;
      const { buyer, channel, productId } = payment;
      if (buyer) orders.settle(buyer, orders.create(buyer, channel, productId, id));
    }
    // The way back is worked out after isPaid is set, so it says success here and cancelled in the
    // page's link. Status 303 makes the browser fetch the target with GET. An unknown payment
    // leads to its own page, which answers 404.
    return context.redirect((payment && wayBack(id, payment)) ?? context.req.path, 303);
  });
  return service;
}

/** Undefined for who has ordered without an app. */
function wayBack(id: string, { channel, origin, isPaid }: Payment): string | undefined {
  if (!origin) return undefined;
  if (channel === 'antom') return `${origin}/pay/result?paymentRequestId=${id}`;
  return `${origin}/pay/stripe-result?session_id=${id}&status=${isPaid ? 'success' : 'cancelled'}`;
}

/**
 * The html tag escapes the words, while buttons made with html are inserted as markup.
 */
function cashierPage(words: string, buttons: ReturnType<typeof html> | '' = '') {
  return html`<!doctype html>
    <meta name="viewport" content="width=device-width" />
    <title>Cashier</title>
    <h1>Cashier</h1>
    <p>${words}</p>
    ${buttons}`;
}
