/*
 * Runs the home engine's hook against a fake server and a mocked plugin host, and checks what a
 * send leaves behind: the draft, the orders the server received, the open sheet and the toasts.
 * Most tests set the answers first, then send, let time pass and look. The cases centre on what is
 * easily lost or done twice: stops, lost answers, changes of account and questions.
 */
import { act } from '@testing-library/react-native';
import { getImHost } from '@/kernel/assistant/host/im-host';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { receiveLateWorks } from '@/kernel/creation/create-tab/receive-late-works';
import { expireSession } from '@/kernel/session/session-renewal';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
// Fetched at the first send, which would count against the time of the first test.
import './engine-late';
import { useHomeEngine } from './use-home-engine';

/**
 * The run that the platform answers with; tests spread it and add the actions they need.
 */
const RUN = {
  ok: true,
  runId: 'run_1',
  playbookId: 'pb',
  kind: 'general',
  mode: 'plan',
  steps: [],
};

/** The platform takes the work on only once the test says so. */
function holdWork(): () => void {
  // Does nothing until the plugin is called, and each call puts its own resolver here.
  let accept = () => {};
  jest.spyOn(getImHost(), 'invokePlugin').mockImplementation(
    (pluginId) =>
      new Promise((resolve) => {
        accept = () => resolve({ ok: true, pluginId });
      }),
  );
  // A wrapper, because `accept` is replaced later: returning it directly would hand out the empty
  // function.
  return () => accept();
}

// Stop is pressed while the work is still held, and the platform accepts it afterwards. Words
// typed in between belong to the next request and must survive; an untouched draft is cleared, as
// its work has begun after all.
test.each([
  ['the next request stays', 'And a poem', 'And a poem'],
  ['the request that has begun leaves', null, ''],
])('after a stop %s in the composer', async (_, next, left) => {
  const actions = [{ type: 'memory.write' }, { type: 'im.send' }];
  server.answer('/v1/orch/runs', { ...RUN, actions });
  const accept = holdWork();
  const { result } = await renderHookInApp(useHomeEngine, { userId: 'ana' });
  await act(async () => result.current.send('Write a song'));
  await pass(500);
  await act(async () => result.current.stop());
  if (next) await act(async () => result.current.setDraft(next));
  await act(async () => accept());
  await pass(500);
  expect(result.current.draft).toBe(left);
});

/** The platform plans a picture and a song for whatever is sent, and answers orders for them with these. */
function planTwo(visual: number, music: number) {
  server.answer(CREATION_JOBS_PATH, { items: [] });
  const kinds = { visual, music };
  // Each prompt equals its kind, so the picture's order reads "visual" and the song's "music".
  const actions = Object.keys(kinds).map((kind) => ({ type: 'create.job', kind, prompt: kind }));
  server.answer('/v1/orch/runs', { ...RUN, actions });
  jest
    .spyOn(getImHost(), 'invokePlugin')
    .mockImplementation(async (pluginId) => ({ ok: true, pluginId }));
  // The numbers are HTTP statuses for the orders: 200 accepts one, 422 refuses it, and 504 leaves
  // open whether it has begun.
  for (const [kind, status] of Object.entries(kinds)) {
    const job = { job_id: kind, kind, status: 'completed', prompt: kind };
    server.answer(`/v1/creation/${kind}/jobs`, job, status);
  }
}
/**
 * Counts the orders for pictures that have reached the server so far.
 */
const pictures = () => server.received.filter(({ path }) => path.endsWith('visual/jobs')).length;

// The picture's answer is lost in both cases. In the first the song is accepted, so the text may
// leave once the picture turns up. In the second the song is refused, so the text stays, and
// sending it again must not order the picture a second time.
test.each([
  ['leaves once all has begun', 200, ''],
  ['stays for what is missing, and only that begins', 422, 'Write a song'],
])('after a plan with a lost answer the text %s', async (_, music, left) => {
  receiveLateWorks();
  planTwo(504, music);
  // Each case has an account of its own, ana200 or ana422, so that neither meets the other's work.
  const { result } = await renderHookInApp(useHomeEngine, { userId: `ana${music}` });
  await act(async () => result.current.send('Write a song'));
  await pass(500);
  expect(result.current.draft).toBe('Write a song');

  // The missing picture turns up in the list of jobs, with the kind and prompt of the order whose
  // answer was lost.
  const late = { job_id: 'a', kind: 'visual', status: 'completed', prompt: 'visual' };
  server.answer(CREATION_JOBS_PATH, { items: [late] });
  server.answer(`${CREATION_JOBS_PATH}/a`, late);
  await pass(5000);
  expect(result.current.draft).toBe(left);
  // Taken just before the second send, so that any further order for a picture would show as a
  // difference.
  const before = pictures();
  if (left) await act(async () => result.current.send());
  await pass(500);
  expect(pictures()).toBe(before);
});

// The picture is accepted and the song refused, so something of the plan has begun for cai when
// dan sends the same words. Two orders for pictures, one for each account, show that cai's does
// not count as dan's.
test('what has begun for one account begins for the next as well', async () => {
  planTwo(200, 422);
  const { result } = await renderHookInApp(useHomeEngine, { userId: 'cai' });
  for (const user of ['cai', 'dan']) {
    await act(async () => signInAs(user));
    await act(async () => result.current.send('Write a song'));
    await pass(500);
  }
  expect(pictures()).toBe(2);
});

test('a plan from the lab is carried out, though its goal sounds like an app to make', async () => {
  const { result } = await renderHookInApp(useHomeEngine, { userId: 'ana' });
  // The composer holds this whole text while the goal is only its middle line. "Build a
  // calculator" alone would suggest coding, so the test checks that the run was asked for and no
  // code job was.
  const text = 'Research & summary\nBuild a calculator for tips\nBreak it down.';
  const plan = { text, goal: 'Build a calculator for tips', kindId: 'research', stepIds: ['s1'] };
  await act(async () => result.current.lab.onApply(plan));
  await act(async () => result.current.send());
  await pass(500);
  const asked = server.received.map(({ path }) => path);
  expect(asked).toContain('/v1/orch/runs');
  expect(asked).not.toContain('/v1/creation/code/jobs');
});

// Without a `userId` the hook runs for a guest. The send stops at the sign-in with the draft
// untouched, and signing in resumes it without another tap. The steps are listed as s2, s1 so that
// the body also proves their order is kept.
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

// The request is ana's, held back by her expired session. When ben signs in, resuming it would run
// her plan under his account, so no run may reach the server.
test('what was asked for as a session had expired is not sent by whoever signs in instead', async () => {
  const { result } = await renderHookInApp(useHomeEngine, { userId: 'ana' });
  await act(async () => expireSession());
  const plan = { text: 'A song', goal: 'A song', kindId: 'music', stepIds: ['s1'] };
  await act(async () => result.current.lab.onApply(plan));
  await act(async () => result.current.send());
  await pass(500);
  await act(async () => signInAs('ben'));
  await pass(500);
  expect(server.received.map(({ path }) => path)).not.toContain('/v1/orch/runs');
});

test.each([
  'Is HTML hard to learn?',
  '离太阳最近的行星是哪颗？',
  '世界上真的有外星人吗？',
  'How do I beat eggs?',
  'Can I make an app without coding?',
])(
  'of the question %j nothing is made before its user says so, whatever the platform takes it for',
  async (question) => {
    // Both orders would be accepted and the route names coding with a confidence of 0.9, so
    // nothing on the server's side holds the work back. The empty list of orders is thus owed to
    // the engine, which opens the sheet with the question instead.
    planTwo(200, 200);
    const candidates = ['coding'];
    const data = { branch: 'coding', confidence: 0.9, candidates, missing: [], restated: '' };
    server.answer('/v1/intent/route', { ok: true, data });
    const { result } = await renderHookInApp(useHomeEngine, { userId: 'eve' });
    await act(async () => result.current.send(question));
    await pass(1000);
    expect(result.current.sheet?.intent?.prompt).toBe(question);
    const orders = server.received.filter(({ path }) => /orch|creation\/\w+\/jobs/.test(path));
    expect(orders).toEqual([]);
  },
);

// The work is accepted only after ben has signed in, so its outcome arrives under another account
// than the one that sent it. Even a toast would tell him of ana's request.
test('what has come of one account’s request is not told to the next', async () => {
  server.answer('/v1/orch/runs', {
    ...RUN,
    actions: [{ type: 'memory.write' }, { type: 'im.send' }],
  });
  const accept = holdWork();
  const { result } = await renderHookInApp(useHomeEngine, { userId: 'ana' });
  await act(async () => result.current.send('Write a song'));
  await pass(500);
  await act(async () => signInAs('ben'));
  await act(async () => accept());
  await pass(500);
  expect(toasts()).toEqual([]);
});
