/*
 * Checks how the account's answers become a kept state, using a fake server that returns a set
 * body and status and records what it received. A guest must cause no request at all.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { fetchAppState, saveAppState } from './app-state-api';

const PATH = '/v1/creation/apps/app_a/state';
/**
 * A symbol equals no parsed JSON, so a failed request can't pass for a state of null.
 */
const NONE = Symbol('not known');

test.each<[string, number, unknown, unknown]>([
  ['the state', 200, { state: { n: 1 } }, { n: 1 }],
  ['a list', 200, { state: [1] }, [1]],
  ['the state by its other name', 200, { state: null, state_payload: { n: 2 } }, { n: 2 }],
  ['an envelope', 200, { ok: true, data: { n: 3 } }, { n: 3 }],
  ['no state', 200, { state: null }, null],
  ['an empty answer', 200, '', null],
  ['that there is no such state', 404, {}, null],
  ['a refusal', 500, { state: { n: 1 } }, NONE],
  ['a session that could not be renewed', 401, {}, NONE],
])('the account answers with %s', async (_, status, body, state) => {
  signInAs('ana');
  server.answer(`${PATH}?tenant_id=tenant_default`, body, status);
  const answer = await fetchAppState('app_a');
  // A value of null means that nothing is kept, and is compared as JSON null.
  expect(answer.ok ? JSON.parse(answer.value.value ?? 'null') : NONE).toEqual(state);
});

test('a guest’s state is not laid where every guest could read it', async () => {
  server.answer(PATH, { state: { of: 'another guest' } });
  expect([(await fetchAppState('app_a')).ok, await saveAppState('app_a', '{}')]).toEqual([
    false,
    false,
  ]);
  expect(server.received).toEqual([]);
});
