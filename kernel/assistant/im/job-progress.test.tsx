/*
 * Follows one job through a drawn message, from the queue to failure, another try and completion.
 * The server's answers change first and then time passes, since the view learns of a change only
 * by asking again.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { ImSurfaceHost } from './im-surface-host';

const block = { type: 'progress', title: 'Night song', progress: 0, status: 'In the queue' };
const payload = JSON.stringify({ blocks: [{ ...block, jobId: 'job_a' }] });

/**
 * Sets the list, the single job and its retry together, so that whichever is asked tells the same
 * state.
 */
function stands(status: string, progress: number) {
  const job = { job_id: 'job_a', kind: 'music', prompt: 'A song', status, progress };
  server.answer(CREATION_JOBS_PATH, { ok: true, data: { items: [job] } });
  for (const path of ['job_a', 'job_a/retry']) {
    server.answer(`${CREATION_JOBS_PATH}/${path}`, { ok: true, data: job });
  }
}

test('the line of a job goes on with it, to its end and through another try', async () => {
  stands('queued', 0);
  await renderInApp(<ImSurfaceHost payload={payload} />, { userId: 'ana' });
  await pass(500);
  expect(screen.getByText('In the queue')).toBeOnTheScreen();
  stands('running', 0.4);
  await pass(3_500);
  expect(screen.getByText('Generating')).toBeOnTheScreen();
  expect(screen.getByText('40%')).toBeOnTheScreen();
  stands('failed', 0.4);
  await pass(9_000);
  expect(screen.getByText('Couldn’t be completed')).toBeOnTheScreen();
  // A failed job loses its bar, though the server still reports 0.4.
  expect(screen.queryByText('40%')).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Task details' }));
  await pass(500);
  // Set before the press, so that the retry is already answered with a queued job.
  stands('queued', 0);
  const [again] = screen.getAllByRole('button', { name: 'Run again' });
  if (again) await fireEvent.press(again);
  await pass(500);
  const [scrim] = screen.getAllByRole('button', { name: 'Close' });
  if (scrim) await fireEvent.press(scrim);
  await pass(1_000);
  expect(screen.getByText('In the queue')).toBeOnTheScreen();
  stands('completed', 1);
  await pass(3_000);
  expect(screen.getByText('Completed')).toBeOnTheScreen();
  const asked = server.received.length;
  // A whole minute without another request shows that asking ends with the job.
  await pass(60_000);
  expect(server.received).toHaveLength(asked);
});
