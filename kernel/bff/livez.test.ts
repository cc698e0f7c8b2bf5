/*
 * Runs the liveness probe against a table of bodies and status codes, where a null body passes and
 * a healthy one under 503 does not.
 */
import { server } from '@/testing/fake-server';
import { LIVEZ_PATH, probeLivez } from './livez';

test.each([
  [{ status: 'ok' }, 200, true],
  [{ status: 'starting' }, 200, false],
  [' OK ', 200, true],
  ['down', 200, false],
  [null, 200, true],
  [{ ok: true, data: { status: 'ok' } }, 200, true],
  [{ ok: false }, 200, false],
  [{ success: false, data: { status: 'ok' } }, 200, false],
  [{ status: 'ok' }, 503, false],
])('%j with %i is live: %s', async (body, status, live) => {
  server.answer(LIVEZ_PATH, body, status);
  expect(await probeLivez()).toBe(live);
});
