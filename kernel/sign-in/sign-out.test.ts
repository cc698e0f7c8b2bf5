/*
 * Signs one user out and another in at once, then checks what the server received and what is left
 * in storage.
 */
import { subscribeAccountLeaving } from '@/kernel/session/account-leaving';
import { readSession, writeSession } from '@/kernel/session/session-store';
import { readKv, setKv } from '@/kernel/storage/kv-store';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { endSession } from './sign-out';

jest.mock('@/kernel/surfaces/chrome/chrome-intent', () => ({ forgetChromeIntent: jest.fn() }));

test('the server hears of the ending session, and the next user finds nothing of it', async () => {
  // The first key ends in the account's bucket and the others in the guest's, so both ways of
  // clearing are covered.
  const mine = [
    'orvanta.today.works_snapshot.u.ana',
    'orvanta.favorites.guest',
    'orvanta.compute.ledger.guest',
  ];
  for (const key of mine) await setKv(key, 'mine');
  signInAs('ana');
  const left: unknown[] = [];
  subscribeAccountLeaving(() => {
    throw new Error('a store at fault');
  });
  subscribeAccountLeaving(() => left.push(readSession()));

  // The argument is evaluated first, so the leaving listeners still read ana's session.
  writeSession(endSession());
  signInAs('ben');
  await settle();

  expect(left).toMatchObject([{ userId: 'ana' }]);
  const tokens = new Set(server.received.map(({ headers }) => headers.Authorization));
  // Ben is signed in before the requests settle, so a token read too late would show up here as
  // his.
  expect([...tokens]).toEqual([expect.stringMatching(/^Bearer token-of-ana/)]);
  for (const key of mine) expect((await readKv(key)).text).toBeNull();
});
