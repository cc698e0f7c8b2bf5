import { fetchComputeBalance } from '@/kernel/bff/credits';
import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { createSignedInSession } from '@/kernel/session/session-record';
import { clearSession, writeSession } from '@/kernel/session/session-store';
import { walletStore } from './wallet-store';

jest.mock('@/kernel/storage/native-kv', () => jest.requireActual('@/kernel/storage/fake-device'));
jest.mock('@/kernel/bff/credits', () => ({ fetchComputeBalance: jest.fn() }));
jest.mock('@/kernel/bff/membership', () => ({ fetchMembership: async () => null }));

const signIn = (id: string) => writeSession(createSignedInSession(`token-of-${id}-0123`, id));
const pass = () => new Promise((resolve) => setTimeout(resolve, 0));
const balance = () => walletStore.getState().computeBalance;

test("no account ever shows another one's balance", async () => {
  const answers: ((balance: number | null) => void)[] = [];
  jest
    .mocked(fetchComputeBalance)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const answer = async (credits: number | null) => {
    answers.shift()?.(credits);
    await pass();
  };
  walletStore.subscribe(() => {});
  expect(balance()).toBe(0);

  signIn('ana');
  expect(balance()).toBeNull();
  signIn('ben');
  await answer(500);
  expect(balance()).toBeNull();
  await answer(20);
  expect(balance()).toBe(20);

  void walletStore.hydrateCompute(true);
  await answer(null);
  expect(balance()).toBe(20);

  announceAccountLeaving();
  expect(balance()).toBe(0);
  clearSession();
  expect(balance()).toBe(0);
});
