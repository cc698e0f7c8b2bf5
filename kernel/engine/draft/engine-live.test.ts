/*
 * Checks how the platform's texts are loaded from a fake server, and how its prompts are merged
 * with built-in ones. The loading tests count requests to the bootstrap path, which tells a shared
 * answer from a new request.
 */
import { BOOTSTRAP_PATH, shareBootstrap } from '@/kernel/bff/bootstrap';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { loadEngineLive, overlayEnginePrompts } from './engine-live';

const bootstrap = {
  minimum_client_version: '1.0.0',
  recommended_client_version: '1.1.0',
  maintenance: false,
  config_revision: 'r1',
  server_time: '2026-01-01T00:00:00Z',
};
const timesAsked = () =>
  server.received.filter(({ path }) => path.startsWith(BOOTSTRAP_PATH)).length;

test('the card says what the platform has to say, which all of a start ask for once', async () => {
  // The result follows the order of the key list, not of this object: home_engine_prompt gives
  // 'A', engine_prompt_2 gives 'B', and the second 'A' under engine_prompt_5 is dropped as a
  // repeat.
  const params = { engine_prompt_2: 'B', home_engine_prompt: 'A', engine_prompt_5: 'A' };
  server.answer(BOOTSTRAP_PATH, { ok: true, data: { ...bootstrap, params } });
  await Promise.all([shareBootstrap(), loadEngineLive()]);
  expect(await loadEngineLive()).toMatchObject({ prompts: ['A', 'B'], tip: null });
  expect(timesAsked()).toBe(1);
  signInAs('ana');
  await loadEngineLive();
  expect(timesAsked()).toBe(2);
});

test('a missed answer is asked for again', async () => {
  server.answer(BOOTSTRAP_PATH, {}, 500);
  expect(await loadEngineLive()).toBeNull();
  const before = timesAsked();
  await loadEngineLive();
  expect(timesAsked()).toBeGreaterThan(before);
});

test.each([
  [
    ['A', 'B'],
    ['A', 'B', 'C', 'D'],
  ],
  [[], ['B', 'C', 'D']],
  [[...'12345678'], [...'12345678']],
])('the platform’s %j come before the app’s own', (live, all) => {
  expect(overlayEnginePrompts(['B', 'C', 'D'], live)).toEqual(all);
});
