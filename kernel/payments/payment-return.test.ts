import { NAV_TOAST_DICT } from '@/kernel/i18n/modules/links/nav-toasts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { checkPaymentReturn } from './payment-return';

jest.mock('@/kernel/ui/toast/show-toast');
jest.mock('@/kernel/wallet/wallet-store', () => ({
  walletStore: { hydrateMembership: jest.fn(), hydrateCompute: jest.fn() },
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
    jest.clearAllMocks();
    const fetch = jest.spyOn(globalThis, 'fetch');
    fetch.mockResolvedValue(new Response(JSON.stringify(answer), { status }));
    await checkPaymentReturn(back);
    expect(jest.mocked(showToast).mock.calls.map(([text]) => text)).toEqual([
      NAV_TOAST_DICT[notice],
    ]);
    expect(walletStore.hydrateCompute).toHaveBeenCalledTimes(notice === 'paySuccess' ? 1 : 0);
    expect(fetch).toHaveBeenCalledTimes(notice === 'returnedApp' ? 0 : 1);
  },
);
