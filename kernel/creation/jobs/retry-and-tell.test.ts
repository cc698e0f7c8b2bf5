/*
 * Taps retry on one job and compares the toasts shown with the number of requests the server
 * received, for an answered retry, an unanswered one and a change of account.
 */
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { retryAndTell } from './retry-and-tell';

const RETRY = `${CREATION_JOBS_PATH}/j1/retry`;
const asked = () => server.received.filter(({ path }) => path === RETRY).length;
/**
 * One second also covers the 600 ms wait before the list is read again after a failure.
 */
const later = async () => {
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
};

beforeEach(() => signInAs('ana'));

test.each([
  ['queued', 'Running the task again…'],
  ['completed', 'This was already finished, so nothing changed'],
])('a job that is %s after a retry is told of so, once for two taps', async (status, words) => {
  server.answer(RETRY, { job_id: 'j1', kind: 'music', status });
  void retryAndTell('j1', 'retryInPlaceToast');
  // The id is still being asked about, so this call returns at once.
  void retryAndTell('j1', 'retryInPlaceToast');
  expect(toasts()).toEqual([]);
  await later();
  expect([toasts(), asked()]).toEqual([[words], 1]);
});

test('what nobody has answered is not said to run, and is none of the next account’s news', async () => {
  void retryAndTell('j1');
  await later();
  expect([toasts(), asked()]).toEqual([['That didn’t go through. Try again in a moment.'], 2]);
  void retryAndTell('j1');
  // The workspace changes before the outcome is known, so no second toast appears.
  signInAs('ben');
  await later();
  expect(toasts()).toHaveLength(1);
});
