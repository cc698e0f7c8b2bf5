/*
 * Checks orchestration from the goal's wording to the jobs and notes that a run leaves behind.
 * Most submissions go through trySubmitOrch against a fake server that answers with a prepared
 * list of actions, and the tests then look at the returned outcome, the requests received or the
 * stored notes. Goal analysis, the send hint and the lab preview are called directly. The actions
 * in a prepared run matter more than the prompt, which mainly has to be clear enough to be
 * planned.
 */
import { getImHost } from '@/kernel/assistant/host/im-host';
import { loadEngineNotes } from '@/kernel/engine/draft/engine-note';
import { composeLabInput, labKindRow, previewLab } from '@/kernel/engine/lab/lab-kinds';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { textsNow } from '@/kernel/i18n/texts';
import { expireSession } from '@/kernel/session/session-renewal';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { orchSendHint } from './orch-gate';
import { analyzeOrch } from './plan/analyze-goal';
import { trySubmitOrch } from './try-orchestration';

// The second goal guards against matches inside words: "paragraph" holds "rap" and "eclipse" holds
// "clip", yet neither may make it music or video. The first shows that a comma after "song"
// doesn't hide the word.
test.each([
  ['Write a song, please!', 'music'],
  ['A paragraph about the eclipse', 'general'],
  ['Write an article about music', 'writing'],
  ['打开货架', 'app'],
  ['A miniapp for tips', 'app'],
])('the goal %j is for %s', (goal, kind) => {
  expect(analyzeOrch(goal).kind).toBe(kind);
});

/**
 * The base answer of the platform, to which tests add actions and sometimes another kind. With no
 * steps in it, receipts name a step by its position, such as "step_1".
 */
const RUN = {
  ok: true,
  runId: 'run_1',
  playbookId: 'pb',
  kind: 'general',
  mode: 'plan',
  steps: [],
};

// The two actions fail in different ways. An unknown type is passed over without a receipt, while
// an invoke with an unsupported capability is reported as skipped. The single receipt is therefore
// "step_1", the second position counted from 0.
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

/**
 * The step ids are out of their natural order on purpose, so that a test can tell whether the
 * order set in the lab reaches the platform.
 */
const plan = {
  text: composeLabInput(textsNow(HOME_TEXTS), 'general', 'A quiet week'),
  goal: 'A quiet week',
  kindId: 'general',
  stepIds: ['s2', 's1', 's3'],
};

// Outer whitespace doesn't part a request from its plan, but one added "!" does. "Write a song"
// scores 0.92 and passes the gate of 0.8, so it gets a plan of its own although another one is
// pending.
test.each([
  [plan, ` ${plan.text}\n`, 'aligned'],
  [plan, ' ', 'idle'],
  [plan, `${plan.text}!`, 'intent'],
  [null, plan.text, 'intent'],
  [plan, 'Write a song', 'engine'],
] as const)('with the plan %j the request %j is %s', (pending, prompt, hint) => {
  expect(orchSendHint(pending, prompt)).toBe(hint);
});

// The changed text comes first, while nothing has been received yet. It no longer follows the plan
// and isn't clear enough for a new one, so no run is asked for. The exact text then sends the bare
// goal with its kind and step order.
test('a plan from the lab is run as it was set, unless the request has become another', async () => {
  signInAs('ana');
  server.answer('/v1/orch/runs', { ...RUN, actions: [] });
  await trySubmitOrch(`${plan.text}!`, { plan });
  expect(server.received).toEqual([]);
  await trySubmitOrch(plan.text, { plan });
  expect(server.received[0]?.body).toEqual({
    goal: 'A quiet week',
    kind: 'general',
    stepIds: ['s2', 's1', 's3'],
  });
});

// The action has no prompt of its own, so the note falls back to the prompt of the run. That has
// to be the goal and not the text composed by the lab.
test('what a plan leaves behind is the user’s own wish, without the words of the lab', async () => {
  signInAs('ana');
  server.answer('/v1/orch/runs', { ...RUN, actions: [{ type: 'memory.write' }] });
  await trySubmitOrch(plan.text, { plan });
  expect((await loadEngineNotes()).map(({ text }) => text)).toEqual(['A quiet week']);
});

test.each([
  [true, 'Buy milk', { started: true, noted: true }],
  [false, undefined, null],
])('a plan that writes notes, wanted: %s, leaves %j', async (noteOn, body, outcome) => {
  signInAs('ana');
  // Both actions lead to the same note, one directly and one through a capability with "memory" in
  // its name. The second finds the first under the same request and text, so one note remains.
  // With notes turned off nothing begins, and the outcome is null.
  const actions = [
    { type: 'memory.write', prompt: 'Buy milk' },
    { type: 'invoke', capability: 'memory.keep', input: { prompt: 'Buy milk' } },
  ];
  server.answer('/v1/orch/runs', { ...RUN, actions });
  const run = await trySubmitOrch('Write a song', { noteOn });
  if (outcome) expect(run).toMatchObject(outcome);
  else expect(run).toBeNull();
  const notes = await loadEngineNotes();
  expect(notes.map(({ text }) => text)).toEqual(body ? [body] : []);
});

test('the lab shows a plan for a goal, for a kind, and for neither', () => {
  // A keyword gives 0.92, a given kind 0.95 and neither 0.4. Where the goal is empty, the kind
  // also fills the second half of the fingerprint.
  const shown = [previewLab(null, ' Write a song '), previewLab('music', ''), previewLab(null, '')];
  expect(shown.map(({ analyze, fingerprint }) => [analyze.confidence, fingerprint])).toEqual([
    [0.92, 'music:write+a+song'],
    [0.95, 'music:music'],
    [0.4, 'general:general'],
  ]);
  expect(labKindRow('unheard-of')).toBeNull();
  expect(composeLabInput(textsNow(HOME_TEXTS), 'unheard-of', ' x ')).toBe('x');
});

// In each plan one action only hints at a work and another orders it. The hint comes first in one
// case and last in the other, because the check looks through the whole plan and not just at what
// has already run.
test.each([
  ['music', [{ type: 'im.send' }, { type: 'create.job', kind: 'music' }], 'music'],
  ['app', [{ type: 'create.job', kind: 'coding' }, { type: 'open.lumekit' }], 'code'],
])('a work that a plan for %s names twice is started once', async (kind, actions, jobKind) => {
  signInAs('ana');
  server.answer('/v1/orch/runs', { ...RUN, kind, actions });
  jest
    .spyOn(getImHost(), 'invokePlugin')
    .mockImplementation(async (pluginId) => ({ ok: true, pluginId }));
  const path = `/v1/creation/${jobKind}/jobs`;
  server.answer(path, { job_id: 'a', kind: jobKind, status: 'queued', prompt: 'A rainy song' });
  expect(await trySubmitOrch('Write a song')).toMatchObject({ started: true, job: { id: 'a' } });
  expect(server.received.filter((request) => request.path === path)).toHaveLength(1);
});

test('of a plan that was sent again only that begins which had failed', async () => {
  signInAs('ana');
  const actions = ['visual', 'music'].map((kind) => ({ type: 'create.job', kind }));
  server.answer('/v1/orch/runs', { ...RUN, actions });
  jest
    .spyOn(getImHost(), 'invokePlugin')
    .mockImplementation(async (pluginId) => ({ ok: true, pluginId }));
  const job = { status: 'completed', prompt: 'Write a song' };
  server.answer('/v1/creation/visual/jobs', { ...job, job_id: 'a', kind: 'visual' });
  server.answer('/v1/creation/music/jobs', {}, 422);
  // The shared name ties both submissions together. Under another name the second would count as a
  // new request.
  const request = 'r1';
  expect(await trySubmitOrch('Write a song', { request })).toMatchObject({
    refusal: { ok: false },
  });
  // Only the music answer changes. The visual job was accepted the first time, so it must not be
  // ordered again, and the list below holds "visual" once and "music" twice.
  server.answer('/v1/creation/music/jobs', { ...job, job_id: 'b', kind: 'music' });
  expect(await trySubmitOrch('Write a song', { request })).toMatchObject({
    refusal: null,
    job: { id: 'b' },
  });
  const kinds = server.received.flatMap(
    ({ path }) => /creation\/(\w+)\/jobs$/.exec(path)?.[1] ?? [],
  );
  expect(kinds).toEqual(['visual', 'music', 'music']);
});

test('a plan ends with the account that it is for', async () => {
  signInAs('ana');
  const actions = ['analysis', 'writing'].map((kind) => ({ type: 'create.job', kind }));
  server.answer('/v1/orch/runs', { ...RUN, actions });
  // The session expires while the first action is still running. That action finishes, and the
  // check before the next one ends the loop, so the plugin is invoked once for two planned works.
  const begin = jest.spyOn(getImHost(), 'invokePlugin').mockImplementation(async (pluginId) => {
    expireSession();
    return { ok: true, pluginId };
  });
  await trySubmitOrch('Write a song');
  expect(begin).toHaveBeenCalledTimes(1);
});
