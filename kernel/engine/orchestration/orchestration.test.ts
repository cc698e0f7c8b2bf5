import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { analyzeOrch } from './plan/analyze-goal';
import { trySubmitOrch } from './try-orchestration';

test.each([
  ['Write a song, please!', 'music'],
  ['A paragraph about the eclipse', 'general'],
  ['Write an article about music', 'writing'],
  ['打开货架', 'app'],
  ['A miniapp for tips', 'app'],
])('the goal %j is for %s', (goal, kind) => {
  expect(analyzeOrch(goal).kind).toBe(kind);
});

const RUN = {
  ok: true,
  runId: 'run_1',
  playbookId: 'pb',
  kind: 'general',
  mode: 'plan',
  steps: [],
};

test('an action that this app cannot carry out starts nothing, and the platform hears so', async () => {
  signInAs('ana');
  const actions = [{ type: 'unheard.of' }, { type: 'invoke', capability: 'system.webhook' }];
  server.answer('/v1/orch/runs', { ...RUN, actions });
  server.answer('/v1/orch/runs/run_1/steps', { ok: true });
  expect(await trySubmitOrch('Write a song')).toBeNull();
  const receipts = server.received.filter(({ path }) => path.endsWith('/steps'));
  expect(receipts.map(({ body }) => body)).toEqual([
    expect.objectContaining({ stepId: 'step_1', status: 'skipped' }),
  ]);
});
