import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { spendOnce } from './spend-once';
import { walletStore } from './wallet-store';

const BALANCE_PATH = '/api/v1/lumekit/credits/balance';
const balance = () => walletStore.getState().computeBalance;

test('an order knows the balance, runs once however often it is given, and shows what the server took', async () => {
  let credits = 40;
  server.responders.set(BALANCE_PATH, () => ({ body: { balance: credits } }));
  signInAs('dora');
  const order = jest.fn(async () => {
    const before = balance();
    credits -= 15;
    return before;
  });
  expect(await Promise.all([spendOnce('pack', order), spendOnce('pack', order)])).toEqual([40, 40]);
  await settle();
  expect([order.mock.calls.length, balance()]).toEqual([1, 25]);

  const refused = () => Promise.reject(new Error('refused'));
  await expect(spendOnce('pack', refused)).rejects.toThrow('refused');
  await spendOnce('pack', order);
  expect(order).toHaveBeenCalledTimes(2);
});
