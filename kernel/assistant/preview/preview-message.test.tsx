/*
 * Checks that a job tag in a message is turned into a player for the finished song.
 */
import { screen } from '@testing-library/react-native';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { PreviewMessage } from './preview-message';

test('a message that names a finished song can play it', async () => {
  const artifact = { audio_url: 'https://cdn.example/a.wav' };
  const job = { job_id: 'a1', kind: 'music', status: 'completed', progress: 1, artifact };
  server.answer(`${CREATION_JOBS_PATH}/a1`, { ok: true, data: job });
  // The tag names job a1, the one the server answers for above.
  const preview = { id: 'p1', title: 'Song', stamp: '', body: 'Here it is [job:a1:music]' };
  await renderInApp(<PreviewMessage preview={preview} />, { userId: 'ana' });
  await pass(100);
  expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen();
  // The tag is for the app alone, so the reader must not see it.
  expect(screen.queryByText(/job:/)).toBeNull();
});
