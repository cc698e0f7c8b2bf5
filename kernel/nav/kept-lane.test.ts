/*
 * The choice lies under the account's key, so load() has to wait for the session to be read; a
 * lookup before that would use another key and miss 'music'.
 */
import { SESSION_KEY } from '@/kernel/storage/secure-keys';
import { device, secureStore } from '@/testing/fake-device';
import { createKeptLane } from './kept-lane';

test("a screen that opens while the stored session is still being read begins with the account's choice", async () => {
  const session = { kind: 'signed-in', token: 't'.repeat(16), userId: 'ana' };
  secureStore.values.set(SESSION_KEY, JSON.stringify(session));
  device.values.set('orvanta.explore.channel.u.ana', 'music');
  const lane = createKeptLane('orvanta.explore.channel', (text) => text);
  expect(await lane.load()).toBe('music');
});
