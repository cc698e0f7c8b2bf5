import { LINKS_TEXTS } from '@/kernel/i18n/modules/links/en';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { server } from '@/testing/fake-server';
import { toasts } from '@/testing/toasts';
import { checkPaymentReturn } from './payment-return';

jest.mock('@/kernel/wallet/wallet-store', () => ({
  walletStore: { getState: () => ({}), hydrateMembership: jest.fn(), hydrateCompute: jest.fn() },
}));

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
    for (const cashier of ['/stripe-api/session-status', '/payment/inquiryPayment']) {
      server.answer(cashier, answer, status);
    }
    await checkPaymentReturn(back);
    expect(toasts()).toEqual([LINKS_TEXTS.english[notice]]);
    expect(walletStore.hydrateCompute).toHaveBeenCalledTimes(notice === 'paySuccess' ? 1 : 0);
    expect(server.received).toHaveLength(notice === 'returnedApp' ? 0 : 1);
  },
);
