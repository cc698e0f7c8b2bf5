import { act } from '@testing-library/react-native';
import { getImHost } from '@/kernel/assistant/host/im-host';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { useHomeEngine } from './use-home-engine';

const RUN = {
  ok: true,
  runId: 'run_1',
  playbookId: 'pb',
  kind: 'general',
  mode: 'plan',
  steps: [],
};

test.each([
  ['the next request stays', 'And a poem', 'And a poem'],
  ['the request that has begun leaves', null, ''],
])('after a stop %s in the composer', async (_, next, left) => {
  const actions = [{ type: 'memory.write' }, { type: 'im.send' }];
  server.answer('/v1/orch/runs', { ...RUN, actions });
  let accept = () => {};
  jest.spyOn(getImHost(), 'invokePlugin').mockImplementation(
    (pluginId) =>
      new Promise((resolve) => {
        accept = () => resolve({ ok: true, pluginId });
      }),
  );
  const { result } = await renderHookInApp(useHomeEngine, { userId: 'ana' });
  await act(async () => result.current.sendNew('Write a song'));
  await pass(500);
  await act(async () => result.current.stop());
  if (next) await act(async () => result.current.setDraft(next));
  await act(async () => accept());
  await pass(500);
  expect(result.current.draft).toBe(left);
});

test('a plan from the lab is carried out, though its goal sounds like an app to make', async () => {
  const { result } = await renderHookInApp(useHomeEngine, { userId: 'ana' });
  const text = 'Research & summary\nBuild a calculator for tips\nBreak it down.';
  const plan = { text, goal: 'Build a calculator for tips', kindId: 'research', stepIds: ['s1'] };
  await act(async () => result.current.lab.onApply(plan));
  await act(async () => result.current.send());
  await pass(500);
  const asked = server.received.map(({ path }) => path);
  expect(asked).toContain('/v1/orch/runs');
  expect(asked).not.toContain('/v1/creation/code/jobs');
});

test('a guest’s plan for a song waits for the sign-in, and is then carried out as it was set', async () => {
  const { result } = await renderHookInApp(useHomeEngine);
  const text = 'Music creation\nA song about rain\nPlan the style.';
  const plan = { text, goal: 'A song about rain', kindId: 'music', stepIds: ['s2', 's1'] };
  await act(async () => result.current.lab.onApply(plan));
  await act(async () => result.current.send());
  await pass(500);
  expect(result.current.draft).toBe(text);
  await act(async () => signInAs('ana'));
  await pass(500);
  const run = server.received.find(({ path }) => path === '/v1/orch/runs');
  expect(run?.body).toEqual({ goal: 'A song about rain', kind: 'music', stepIds: ['s2', 's1'] });
});
