/*
 * Covers a request made while the stored session is still unread: the session goes straight into
 * the fake store, and the request must still carry its user.
 */
import { SESSION_KEY } from '@/kernel/storage/secure-keys';
import { secureStore } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { ask } from './ask';

test('what a start asks before the stored session has been read is asked in its name', async () => {
  const session = { kind: 'signed-in', token: 't'.repeat(16), userId: 'ana' };
  secureStore.values.set(SESSION_KEY, JSON.stringify(session));
  server.answer('/x', {});
  await ask('/x', () => true);
  expect(server.received[0]?.headers).toHaveProperty('X-User-Id', 'ana');
});
