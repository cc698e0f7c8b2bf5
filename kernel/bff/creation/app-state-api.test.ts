import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { fetchAppState } from './app-state-api';

const PATH = '/v1/creation/apps/app_a/state';

test.each<[string, number, string | null, boolean]>([
  ['an empty answer', 200, 'ana', true],
  ['no such state', 404, 'ana', true],
  ['too many questions', 429, 'ana', false],
  ['a fault', 502, 'ana', false],
  ['a session that could not be renewed', 401, 'ana', false],
  ['nothing for guests', 401, null, true],
])('after %s it is known whether a page may begin anew', async (_, status, userId, isCertain) => {
  if (userId) signInAs(userId);
  server.answer(PATH, {}, status);
  expect(await fetchAppState('app_a')).toEqual({ state: null, isCertain });
});
