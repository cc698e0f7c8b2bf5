import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { clearSession } from '@/kernel/session/session-store';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { walletStore } from './wallet-store';

const BALANCE_PATH = '/api/v1/lumekit/credits/balance';

const balance = () => walletStore.getState().computeBalance;

test("no account ever shows another one's balance", async () => {
  const answers: ((answer: { status: number; body: unknown }) => void)[] = [];
  server.responders.set(BALANCE_PATH, () => new Promise((resolve) => answers.push(resolve)));
  const answer = async (credits: number | null) => {
    answers.shift()?.({ status: credits === null ? 500 : 200, body: { balance: credits } });
    await settle();
  };
  walletStore.subscribe(() => {});
  await settle();
  expect(balance()).toBe(0);

  signInAs('ana');
  await settle();
  expect(balance()).toBeNull();
  signInAs('ben');
  await answer(500);
  expect(balance()).toBeNull();
  await answer(20);
  expect(balance()).toBe(20);

  void walletStore.hydrateCompute(true);
  await settle();
  await answer(null);
  expect(balance()).toBe(20);

  announceAccountLeaving();
  expect(balance()).toBe(0);
  clearSession();
  expect(balance()).toBe(0);
});
