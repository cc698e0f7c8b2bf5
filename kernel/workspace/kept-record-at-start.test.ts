/*
 * Checks that a change made before the stored session has been read waits for it. The session lies
 * only in the secure store, and no test helper signs in. The single write must go to ana's key,
 * and the subscriber hears her stored list before the changed one, with no empty list in between.
 */
import { SESSION_KEY } from '@/kernel/storage/secure-keys';
import { device, secureStore } from '@/testing/fake-device';
import { createKeptRecord } from './kept-record';

const KEY = 'orvanta.today.notes.u.ana';

test("what is changed while the stored session is still being read is the account's", async () => {
  const session = { kind: 'signed-in', token: 't'.repeat(16), userId: 'ana' };
  secureStore.values.set(SESSION_KEY, JSON.stringify(session));
  device.values.set(KEY, '["old"]');
  const notes = createKeptRecord<readonly string[]>({
    prefix: 'orvanta.today.notes',
    empty: [],
    parse: (value) => (Array.isArray(value) ? value : null),
  });
  const heard = jest.fn();
  notes.subscribe(heard);
  expect(await notes.change((list) => ['new', ...list])).toEqual(['new', 'old']);
  expect(device.tried).toEqual([`${KEY}=["new","old"]`]);
  expect(heard.mock.calls).toEqual([[['old']], [['new', 'old']]]);
});
