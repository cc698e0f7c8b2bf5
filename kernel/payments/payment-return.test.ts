/*
 * Checks what the user is told after coming back from a web cashier, and to whom a paid order is
 * credited when this device has no note of it. The first table goes through the whole return up to
 * its toast; the second looks at the settled result alone.
 */
import { LINKS_TEXTS } from '@/kernel/i18n/english/links';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { checkPaymentReturn, settlePaymentReturn } from './payment-return';

// The wallet is replaced so that its rereads can be counted; its state is an empty object.
jest.mock('@/kernel/wallet/wallet-store', () => ({
  walletStore: { getState: () => ({}), reread: jest.fn() },
}));

/**
 * Names both payments on purpose: the Stripe session is taken first, and the other id is then left
 * alone.
 */
const stripe = { stripeSession: 'cs 1', antomPayment: 'p1' };
const antom = { stripeSession: null, antomPayment: 'p1' };
const settled = (paymentStatus?: string, statusDetail?: string) => ({
  status: 'success',
  paymentStatus,
  statusDetail,
});

test.each([
  [stripe, 200, settled('paid', 'complete'), 'paySuccess'],
  [stripe, 200, settled('no_payment_required', 'complete'), 'paySuccess'],
  // The money is still on its way.
  [stripe, 200, settled('unpaid', 'complete'), 'checkingOrder'],
  [stripe, 200, settled(undefined, 'complete'), 'checkingOrder'],
  [stripe, 200, { status: 'failed', paymentStatus: 'paid' }, 'checkingOrder'],
  [stripe, 500, settled('paid'), 'checkingOrder'],
  [antom, 200, { status: 'success', data: { paymentStatus: 'SUCCESS' } }, 'paySuccess'],
  [antom, 200, { status: 'success', data: { paymentStatus: 'PROCESSING' } }, 'checkingOrder'],
  [antom, 200, { status: 'failed', data: { paymentStatus: 'SUCCESS' } }, 'checkingOrder'],
  [{}, 200, {}, 'returnedApp'],
] as const)(
  'back from the cashier with %j, which answers %d %j: %s',
  async (back, status, answer, notice) => {
    // Both cashiers get the same answer, so the notice depends on how the one that is asked reads
    // it.
    for (const cashier of ['/stripe-api/session-status', '/payment/inquiryPayment']) {
      server.answer(cashier, answer, status);
    }
    await checkPaymentReturn(back);
    expect(toasts()).toEqual([LINKS_TEXTS.english[notice]]);
    // A reread belongs to a confirmed payment alone; an unsettled one must leave the wallet as it
    // is.
    expect(walletStore.reread).toHaveBeenCalledTimes(notice === 'paySuccess' ? 1 : 0);
    // One request shows that just one cashier was asked, and a link that names no payment asks
    // none.
    expect(server.received).toHaveLength(notice === 'returnedApp' ? 0 : 1);
  },
);

// The payer turns from "unknown" to "present" when the signed-in account's order list holds the
// returned id. Here that id is "p1": ana's order carries it, ben's carries "p2", and without an
// account there is no match.
test.each([
  ['has ordered it elsewhere', 'ana', 'p1', 'present'],
  ['has nothing to do with it', 'ben', 'p2', 'unknown'],
  ['has no account', null, 'p1', 'unknown'],
])(
  'a payment that this device does not know, for somebody who %s',
  async (_, who, trade, payer) => {
    if (who) signInAs(who);
    const order = { id: 9, out_trade_no: trade, status: 'paid', product_id: 'credits.5000' };
    server.answer('/api/v1/payments/orders', { items: [order] });
    server.answer('/payment/inquiryPayment', {
      status: 'success',
      data: { paymentStatus: 'SUCCESS' },
    });
    const returned = await settlePaymentReturn(antom);
    expect(returned).toMatchObject({ isPaid: true, landed: { payer, isNew: false } });
  },
);
