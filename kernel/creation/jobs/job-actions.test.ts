/*
 * Checks the job actions against a fake server, and the helpers that turn a seed or a progress
 * into what is shown. Each test starts signed in and with a promise to publish job "a", so an
 * action can be seen to keep or retire that promise. The pause before a second request runs on a
 * faked clock, which the tests move on by hand.
 */
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { hasPublishIntent, promisePublishIntent } from '@/kernel/creation/publish/publish-intents';
import { isDeletedWork } from '@/kernel/creation/works/deleted-works';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { cancelCreateJobDetail, removeCreateJobDetail, retryCreateJobDetail } from './job-actions';
import { createJobPercent, detailFromSeed, UNKNOWN_STATUS } from './job-detail';

const JOB = `${CREATION_JOBS_PATH}/a`;
const job = { job_id: 'a', kind: 'music', progress: 0.5 };

beforeEach(async () => {
  signInAs('ana');
  await promisePublishIntent('a');
});

// The outcome follows from the status in the answer, not from the request having succeeded: a
// cancel answered with "running" came too late and leaves the promise alone.
test.each([
  [cancelCreateJobDetail, 'cancelled', 'cancelled', false],
  [cancelCreateJobDetail, 'running', 'unchanged', true],
  [retryCreateJobDetail, 'queued', 'requeued', true],
  [retryCreateJobDetail, 'completed', 'unchanged', true],
] as const)(
  '%p, answered with %s, is %s; the promise to publish stays: %s',
  async (act, status, outcome, stays) => {
    const path = act === cancelCreateJobDetail ? `${JOB}/cancel` : `${JOB}/retry`;
    server.answer(path, { ...job, status });
    expect(await act('a')).toMatchObject({ outcome, detail: { id: 'a', status } });
    expect(hasPublishIntent('a')).toBe(stays);
    // An answer that changes nothing is still an answer, so it must not set off the second try.
    expect(server.received).toHaveLength(1);
  },
);

test('what got no answer is asked once more', async () => {
  // The first request fails and the second finds the job cancelled. The 300 ms match the pause in
  // job-actions.ts; the action is awaited only after the clock has moved, or it would never
  // settle.
  const tries = [{ status: 500 }, { body: { ...job, status: 'cancelled' } }];
  server.responders.set(`${JOB}/cancel`, () => tries.shift() ?? {});
  const cancelling = cancelCreateJobDetail('a');
  await jest.advanceTimersByTimeAsync(300);
  expect((await cancelling).outcome).toBe('cancelled');

  // Now neither try gets an answer, which gives "failed" without a detail.
  server.responders.clear();
  const failing = retryCreateJobDetail('a');
  await jest.advanceTimersByTimeAsync(300);
  expect(await failing).toEqual({ outcome: 'failed', detail: null });
});

test('a removed job is gone at once, with its promise, and for the server too', async () => {
  // The id is trimmed first, so blanks count as empty and nothing is deleted.
  expect(await removeCreateJobDetail('  ')).toBe(false);
  expect(await removeCreateJobDetail('a')).toBe(true);
  expect(isDeletedWork('a')).toBe(true);
  // The promise and the server's copy are dealt with in the background. This lets that work run
  // before it is checked.
  await jest.advanceTimersByTimeAsync(0);
  expect(hasPublishIntent('a')).toBe(false);
  expect(server.received.map(({ method, path }) => `${method} ${path}`)).toContain(`DELETE ${JOB}`);
});

// Without a status, a live seed's progress of 1 is ignored and shown as 0. With one, 1.7 is cut to
// 1 and a missing progress counts as 0.
test.each([
  [{ live: false }, { status: 'completed', progress: 1, preview: true, kind: 'visual' }],
  // Nobody may take it for finished before the server has said so.
  [
    { live: true, progress: 1 },
    { status: UNKNOWN_STATUS, progress: 0, preview: false },
  ],
  [
    { live: true, status: 'running', progress: 1.7 },
    { progress: 1, preview: false },
  ],
  [
    { live: true, status: 'running', summary: 'Slow' },
    { progress: 0, body: 'Slow' },
  ],
])('the seed %j is shown as %j', (seed, detail) => {
  expect(detailFromSeed({ id: 'a', title: 'Song', ...seed })).toMatchObject(detail);
});

// 0.005 makes 0.5 percent, which rounds up to 1; 1.2 is cut to 1 before it is multiplied, which
// gives 100.
test.each([
  [0.005, 1],
  [1.2, 100],
  [Number.NaN, 0],
  [undefined, 0],
])('a progress of %p is %d %%', (progress, percent) => {
  expect(createJobPercent({ progress })).toBe(percent);
});
