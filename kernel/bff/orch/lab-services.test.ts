/*
 * Exercises the collaboration, evolution, trace and event-stream services together against the
 * fake server, chiefly on what happens when an answer is missing or partly unreadable. Paths
 * without a registered answer stand for a service that can't help. Some calls then give sample
 * data, while others must fail openly, and the tests pin down which does which. SPAN and RUN are
 * the smallest valid rows, which single tests spoil one field at a time.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import {
  COLLAB_PATH,
  createCollabSession,
  fetchBlackboardDelta,
  isShowcaseSession,
  patchBlackboard,
} from './collab';
import { EVOLUTION_PATH, fetchBanditStats, fetchPolicyRecommendation } from './evolution';
import {
  FORK_PATH,
  fetchTraceFlameGraph,
  fetchTraceRuns,
  forkWorkflowRun,
  TRACES_PATH,
} from './trace-runs';
import { streamWorkflowEvents } from './workflow-events';

const RUN = {
  traceId: 't1',
  rootSpanName: 'run',
  status: 'ok',
  totalDurationMs: 468,
  spanCount: 5,
};
const SPAN = { spanId: 'a', name: 'run', durationMs: 468 };

test('a guest sees examples, and nobody is asked for them', async () => {
  const runs = await fetchTraceRuns();
  expect(runs.ok && runs.value.map(({ status }) => status)).toEqual(['ok', 'ok', 'ok']);
  const trace = await fetchTraceFlameGraph('tr_showcase_microapp_daraz');
  expect(trace).toMatchObject({
    value: { flameGraph: { name: 'workflow_tpl_microapp_daraz', durationMs: 468 } },
  });
  // The samples must come from the app itself: a guest causes no request at all.
  expect(server.received).toEqual([]);
});

test('an account sees its own runs alone, without what can’t be drawn', async () => {
  signInAs('ana');
  // No answer is registered yet. Once signed in, a failure has to show as one, since sample runs
  // could be taken for the account's own.
  expect((await fetchTraceRuns()).ok).toBe(false);
  const bad = [null, { ...RUN, totalDurationMs: 'long' }, { ...RUN, traceId: '' }];
  const traces = [...bad, { ...RUN, attributes: { goal: 5, kindId: 'music' } }];
  server.answer(`${TRACES_PATH}?limit=5&offset=0`, { ok: true, data: { traces } });
  const runs = await fetchTraceRuns({ limit: 5 });
  expect(runs).toMatchObject({ value: [{ traceId: 't1', attributes: { kindId: 'music' } }] });
  expect(server.received.at(-1)?.headers.Authorization).toContain('ana');
  server.answer(TRACES_PATH, { ok: true, data: { traces: [] } });
  expect(await fetchTraceRuns()).toEqual({ ok: true, value: [] });
});

test('a trace keeps the spans that can be drawn; without its root there is none', async () => {
  signInAs('ana');
  // The first child stays although its children are no list, which reads as an empty one. The
  // second has neither an id nor a duration and is dropped.
  const children = [{ ...SPAN, spanId: 'b', children: 'none' }, { name: 'lost' }];
  server.answer(`${TRACES_PATH}/a%2Fb`, {
    ok: true,
    data: { flameGraph: { ...SPAN, status: 'late', children } },
  });
  const drawn = { selfTimeMs: 0, status: 'ok' };
  expect(await fetchTraceFlameGraph('a/b')).toMatchObject({
    value: {
      summary: null,
      flameGraph: {
        ...SPAN,
        ...drawn,
        children: [{ ...SPAN, ...drawn, spanId: 'b', children: [] }],
      },
    },
  });
  // Here the root itself lacks its fields, so the whole trace fails instead of being drawn from
  // the children.
  server.answer(`${TRACES_PATH}/c`, { ok: true, data: { flameGraph: { children } } });
  expect((await fetchTraceFlameGraph('c')).ok).toBe(false);
});

test('what the server didn’t do is not said to be done', async () => {
  const request = { baseRunId: 'r1', forkFromStepId: 's2' };
  expect((await forkWorkflowRun(request)).ok).toBe(false);
  server.answer(FORK_PATH, { ok: true, data: { snapshot: { runId: 'r2', steps: { s2: {} } } } });
  expect(await forkWorkflowRun(request)).toEqual({
    ok: true,
    value: { runId: 'r2', steps: { s2: {} } },
  });
  // Unlike reading deltas, a patch has no sample to fall back on: claiming success would hide that
  // the change was not stored.
  expect((await patchBlackboard('cs', [{ key: 'a', value: 1, op: 'set' }])).ok).toBe(false);
});

test('without its service a session is an example with the user’s own goal', async () => {
  const request = { goal: 'A song', ownerName: 'Me', device: 'phone' };
  signInAs('ana');
  const session = await createCollabSession(request);
  expect(session).toMatchObject({ goal: 'A song', blackboard: { version: 3 } });
  expect(isShowcaseSession(session)).toBe(true);
  // Also the sample: its version is the requested 2 plus 1.
  expect((await fetchBlackboardDelta('cs', 2)).currentVersion).toBe(3);
  // Even with ana signed in, these calls must not tell the service who is asking.
  expect(server.received[0]?.headers).not.toHaveProperty('Authorization');

  // A blackboard of 5 is no record, so it reads as version 0 with no data, yet the session still
  // counts as real because its id is readable.
  server.answer(COLLAB_PATH, { ok: true, data: { session: { sessionId: 'cs_1', blackboard: 5 } } });
  const own = await createCollabSession(request);
  expect(own).toMatchObject({ participants: [], blackboard: { version: 0, data: {} } });
  expect(isShowcaseSession(own)).toBe(false);
});

test('a figure that can’t be read takes a usual value', async () => {
  const recommendation = { rationale: 'Wait', confidence: 'high' };
  server.answer(`${EVOLUTION_PATH}/recommend`, { ok: true, data: { recommendation } });
  expect(await fetchPolicyRecommendation('late')).toMatchObject({
    rationale: 'Wait',
    confidence: 0.85,
  });
  // The null score takes the sample's 1.38 for the same strategy, and 'other' is skipped because
  // it is no record. With no total given, the pulls are summed: 2.
  const banditStats = { model_downgrade: { pulls: 2, ucbScore: null }, other: 'x' };
  server.answer(`${EVOLUTION_PATH}/bandit-stats`, { ok: true, data: { banditStats } });
  expect(await fetchBanditStats()).toMatchObject({
    banditStats: { model_downgrade: { pulls: 2, ucbScore: 1.38 } },
    totalTrials: 2,
  });
});

test('a platform that says nothing does not hold a run for ever', async () => {
  // This fetch never answers and rejects only when its signal is aborted, so the stream can end
  // only if the code under test aborts it.
  globalThis.fetch = ((_: string, { signal }: RequestInit) =>
    new Promise((_resolve, reject) => signal?.addEventListener('abort', reject))) as typeof fetch;
  const run = { workflowId: 'w', runId: 'r', steps: [] };
  const heard = streamWorkflowEvents(run, {
    onEvent: jest.fn(),
    signal: new AbortController().signal,
  });
  // The promise is awaited only after the clock has moved; awaiting it first would hang, as
  // nothing else would advance the timers.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await heard).toBe(false);
});
