/*
 * Checks that the promise of `showJobSheet` outlasts a change of job and resolves once the sheet
 * is closed.
 */
import { signInAs } from '@/testing/sign-in-as';
import { closeJobSheet, jobInFront, openJobSheet } from './job-in-front';
import { showJobSheet } from './show-job-sheet';

const seed = (id: string) => ({ id, title: id, live: true });

test('whoever waits for a job’s sheet goes on once nothing stands there, also if another job took its place', async () => {
  signInAs('ana');
  const isOver = jest.fn();
  void showJobSheet(seed('a')).then(isOver);
  await jest.advanceTimersByTimeAsync(1000);
  expect(jobInFront.get()?.id).toBe('a');
  // Job b replaces a with no null in between, so the listener in `showJobSheet` returns early and
  // keeps waiting.
  openJobSheet(seed('b'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(isOver).not.toHaveBeenCalled();
  closeJobSheet();
  await jest.advanceTimersByTimeAsync(0);
  expect(isOver).toHaveBeenCalled();
});
