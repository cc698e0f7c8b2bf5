import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { awaitBooking } from './await-booking';

test.each([
  ['while the app runs', true],
  ['and the app has just started', false],
])(
  'credits that are booked a moment after the payment are there by themselves, %s',
  async (_, isKnown) => {
    const answer = (balance: number) =>
      server.answer('/api/v1/lumekit/credits/balance', { balance });
    server.answer(MEMBERSHIP_PATH, { tier: 'free' });
    answer(5);
    signInAs(`payer ${isKnown}`);
    if (isKnown) await walletStore.reread();
    void awaitBooking(walletStore.getState());
    await settle();
    answer(18_755);
    await jest.advanceTimersByTimeAsync(5000);
    expect(walletStore.getState().computeBalance).toBe(18_755);
  },
);
