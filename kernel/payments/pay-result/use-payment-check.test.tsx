/*
 * Checks what ana sees and is told on returning from a payment, depending on who ordered it. Each
 * case stores an open payment for an owner, lets the server call it paid, and then moves the clock
 * past the screen's stay.
 */
import { noteOpenPayment } from '@/kernel/payments/landing/open-payments';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { lastToast } from '@/testing/toasts';
import { usePaymentCheck } from './use-payment-check';

jest.mock('expo-clipboard', () => ({ setStringAsync: async () => false }));

const payment = {
  cashier: 'antom',
  item: { kind: 'credits', id: 'pkg_value' },
  gain: { credits: 6000 },
  orderedAt: '2026-12-24T07:00:00Z',
} as const;

// Owner of the payment, expected view, expected toast. The empty pattern means no toast: the card
// has already told ana of her own purchase.
test.each([
  ['ana herself', 'u.ana', 'paid', /^$/],
  ['the guest of before', 'guest', 'guest', /^You paid as a guest/],
  ['somebody else', 'u.ben', 'another', /^Payment completed — it belongs to the account/],
])(
  'ana reads what %s has paid for, also after the screen has left',
  async (_, owner, view, told) => {
    const id = `pr-${owner}`;
    await noteOpenPayment({ ...payment, id }, owner);
    const paid = { status: 'success', data: { paymentStatus: 'SUCCESS' } };
    server.answer('/payment/inquiryPayment', paid);
    const { result, unmount } = await renderHookInApp(
      () => usePaymentCheck({ antomPayment: id, stayMs: 2500 }),
      { userId: 'ana' },
    );
    await pass(1000);
    expect([result.current.view, lastToast()]).toEqual([view, undefined]);
    // 1000 + 1500 reaches the stay of 2500, when the screen goes home and the kept toast follows.
    await pass(1500);
    expect(lastToast()?.message ?? '').toMatch(told);
    await unmount();
  },
);
