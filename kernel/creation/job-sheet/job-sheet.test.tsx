/*
 * Draws the job sheet inside the app against a fake server and checks what it offers, when it
 * reads and when it closes. `answer` sets what the server says of job_a, `open` draws the sheet
 * and lets 400 ms go by, and `pass` moves time on to the later reads. An answer has to be set
 * before the time passes in which it is to be read.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { markWorkDeleted } from '@/kernel/creation/works/deleted-works';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { lastToast, toasts } from '@/testing/toasts';
import { CreateJobSheet } from './job-sheet';

/**
 * Carries no status, so how the job stands can only come from the server.
 */
const seed: CreateJobSeed = { id: 'job_a', title: 'Night song', live: true, kind: 'music' };
const PATH = `${CREATION_JOBS_PATH}/job_a`;

/**
 * The path has to match as a whole, so a call to `/cancel` is not counted.
 */
const reads = () => server.received.filter(({ method, path }) => method === 'GET' && path === PATH);

/** Under its circle an action has a single word. */
const wordOf = (name: string) =>
  ({ 'Cancel task': 'Stop', 'Run again': 'Again' })[name] ?? name.replace(/^Delete .+/, 'Delete');

/** The button in the sheet's bar, and then the one that confirms. */
async function pressAndConfirm(name: string) {
  // For 'Cancel task' the bar's button is found by 'Stop', and the one that confirms by the full
  // label.
  await fireEvent.press(screen.getByRole('button', { name: wordOf(name) }));
  await pass(400);
  await fireEvent.press(screen.getByText(name));
  await pass(400);
}

/**
 * `more` is spread last and so wins: `progress: 1` replaces the 0.4. A second call replaces the
 * answer for the reads that follow.
 */
function answer(status: string, more: object = {}) {
  const job = { job_id: 'job_a', kind: 'music', status, progress: 0.4, prompt: 'A night song' };
  server.answer(PATH, { ok: true, data: { ...job, ...more } });
}

/**
 * `show` draws the same component with another job, so its state carries over, as it does when an
 * owner steps through a queue.
 */
async function open(job: CreateJobSeed = seed, more: object = {}) {
  const onClose = jest.fn();
  const draw = (shown: CreateJobSeed | null) => (
    <CreateJobSheet job={shown} onClose={onClose} {...more} />
  );
  const view = await renderInApp(draw(job), { userId: 'ana' });
  await pass(400);
  return { onClose, show: (next: CreateJobSeed | null) => view.rerender(draw(next)) };
}

test('follows a running job at growing distances until it is finished', async () => {
  answer('running');
  await open();
  expect(screen.getByText('40%')).toBeOnTheScreen();
  // Opening has already read the job, as the 40% shows, so only the later looks count.
  const before = reads().length;
  // The last distance, 15 s, repeats: five waits, five reads.
  for (const wait of [3_000, 5_000, 8_000, 15_000, 15_000]) await pass(wait);
  expect(reads().length - before).toBe(5);

  answer('completed', { progress: 1, artifact: { audio_url: 'https://cdn.example/a.wav' } });
  await pass(15_000);
  expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen();
  // The look that found the job completed was the last one; a whole minute adds none.
  const after = reads().length;
  await pass(60_000);
  expect(reads()).toHaveLength(after);
});

test('a job that nobody has answered for offers nothing to publish', async () => {
  await open();
  expect(screen.getByText('Night song')).toBeOnTheScreen();
  expect(screen.queryByText('Publish')).toBeNull();
  // The job is still followed although nothing was known of it, so the look after 3 s brings this
  // status.
  answer('completed', { progress: 1 });
  await pass(3_000);
  expect(screen.getByText('Publish')).toBeOnTheScreen();
});

test.each([
  ['running', true, ['Cancel task'], ['Run again', 'Publish']],
  ['failed', true, ['Run again'], ['Cancel task', 'Publish']],
  ['completed', true, ['Publish'], ['Cancel task', 'Run again']],
  ['failed', false, ['Delete work'], ['Cancel task', 'Run again', 'Publish']],
])('a job that is %s (live: %s) offers what can be done', async (status, live, offered, not) => {
  answer(status);
  // The status goes into the seed too, because a job that is not live is shown from its seed
  // alone.
  await open({ ...seed, live, status });
  const has = (name: string) => screen.queryAllByRole('button', { name: wordOf(name) }).length > 0;
  // Comparing lists instead of booleans makes a failure name the action that is missing.
  expect(offered.filter((name) => !has(name))).toEqual([]);
  expect(not.filter(has)).toEqual([]);
});

test.each([
  ['here', () => markWorkDeleted('job_a')],
  ['on another device', () => server.answer(PATH, { ok: true, data: null })],
])('a work that was deleted %s is not offered again', async (_, remove) => {
  answer('completed');
  await open();
  expect(screen.getByText('Publish')).toBeOnTheScreen();
  await screen.unmount();
  // In the first case the server would still say completed, so the mark made here has to win over
  // it.
  remove();
  await open();
  expect(screen.getByText('This work no longer exists')).toBeOnTheScreen();
  expect(screen.queryByText('Publish')).toBeNull();
});

test('what became of one job is no news in the sheet of the next', async () => {
  answer('running');
  // Becomes the release of the held answer once the cancel request has come in, which the check of
  // the path below makes sure of.
  let reply = () => {};
  server.responders.set(`${PATH}/cancel`, async () => {
    await new Promise<void>((resolve) => {
      reply = resolve;
    });
    return { body: { job_id: 'job_a', kind: 'music', status: 'cancelled', progress: 0.4 } };
  });
  const { show } = await open();
  await pressAndConfirm('Cancel task');
  expect(server.received.at(-1)?.path).toBe(`${PATH}/cancel`);
  // The new id makes the state hook count up `visits`, so `act` returns before its toast when the
  // cancel is answered.
  await show({ id: 'job_b', title: 'Day song', live: false, kind: 'music' });
  await act(async () => {
    reply();
    await settle();
  });
  expect(toasts()).toEqual([]);
  expect(screen.getByText('Day song')).toBeOnTheScreen();
});

test('a refresh that nobody answers is not taken for the latest news', async () => {
  answer('completed');
  await open();
  // The completed job is still known and stays in view, so only a message can tell that this read
  // failed.
  server.answer(PATH, { ok: false }, 500);
  await fireEvent.press(screen.getByRole('button', { name: 'Refresh status' }));
  await pass(400);
  expect(lastToast()?.type).toBe('error');
});

test.each([
  [true, 0],
  [false, 1],
])('a removed job closes its sheet unless another takes its place (%s)', async (taken, closed) => {
  // The job is not live and can still be removed: `remove` does not ask for `live`, whereas `act`
  // does.
  const { onClose } = await open({ ...seed, live: false }, { onRemoved: () => taken });
  await pressAndConfirm('Delete work');
  expect(lastToast()?.message).toBe('Work deleted');
  expect(onClose).toHaveBeenCalledTimes(closed);
});
