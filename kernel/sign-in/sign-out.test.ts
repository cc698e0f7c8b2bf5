import { subscribeAccountLeaving } from '@/kernel/session/account-leaving';
import { createSignedInSession } from '@/kernel/session/session-record';
import { readSession, writeSession } from '@/kernel/session/session-store';
import { readKv, setKv } from '@/kernel/storage/kv-store';
import { endSession } from './sign-out';

jest.mock('@/kernel/surfaces/chrome/chrome-intent', () => ({ forgetChromeIntent: jest.fn() }));

test('the server hears of the ending session, and the next user finds nothing of it', async () => {
  const headers: Record<string, string>[] = [];
  global.fetch = jest.fn(async (_, init) => {
    headers.push(init?.headers as Record<string, string>);
    throw new TypeError('no connection');
  });
  const mine = ['orvanta.today.works_snapshot.u.ana', 'orvanta.favorites.guest'];
  for (const key of mine) await setKv(key, 'mine');
  writeSession(createSignedInSession('tok-ana', 'ana'));
  const left: unknown[] = [];
  subscribeAccountLeaving(() => {
    throw new Error('a store at fault');
  });
  subscribeAccountLeaving(() => left.push(readSession()));

  writeSession(endSession());
  writeSession(createSignedInSession('tok-ben', 'ben'));
  await new Promise((done) => setTimeout(done, 20));

  expect(left).toMatchObject([{ userId: 'ana' }]);
  expect(headers.length).toBeGreaterThan(0);
  for (const sent of headers) expect(sent).toMatchObject({ Authorization: 'Bearer tok-ana' });
  for (const key of mine) expect((await readKv(key)).text).toBeNull();
});
