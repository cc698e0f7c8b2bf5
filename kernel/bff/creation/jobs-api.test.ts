import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { CREATION_JOBS_PATH, fetchCreationJob, fetchCreationJobs } from './jobs-api';

const PAGE = 'https://apps.lumekit.example/tips';
const job = { job_id: 'job_a', kind: 'code', status: 'completed', progress: 1 };

test.each([
  [{ artifact: { media_url: PAGE }, open_url: `${PAGE}/open` }, PAGE],
  [{ artifact: { media_url: 'http://apps.lumekit.example/tips' } }, undefined],
  [{ artifact: { media_url: 'data:text/html,x' }, open_url: 'javascript:x' }, undefined],
  [{ open_url: PAGE }, PAGE],
  [{ open_url: PAGE, status: 'running' }, undefined],
])('the page of the job %j', async (more, mediaUrl) => {
  signInAs('ana');
  server.answer(`${CREATION_JOBS_PATH}/job_a`, { ok: true, data: { ...job, ...more } });
  expect((await fetchCreationJob('job_a'))?.mediaUrl).toBe(mediaUrl);
});

test.each([
  ['app_a1', { job_id: 'a1' }, true],
  ['app_a1', { app_id: 'app_a1' }, true],
  ['app_a1', { job_id: 'b2', app_id: 'app_b2' }, false],
  ['app_a1', { status: 'lost' }, false],
])('whoever asks for %s gets %j: %s', async (id, answer, isIt) => {
  signInAs('ana');
  server.answer(`${CREATION_JOBS_PATH}/${id}`, { ...job, ...answer });
  expect((await fetchCreationJob(id)) !== null).toBe(isIt);
});

test('jobs are read for a user alone, each once', async () => {
  const path = CREATION_JOBS_PATH;
  server.answer(path, { items: [job, job, { ...job, job_id: 'job_b' }, null] });
  expect(await fetchCreationJobs()).toBeNull();
  expect(server.received).toEqual([]);
  signInAs('ana');
  expect((await fetchCreationJobs())?.map(({ jobId }) => jobId)).toEqual(['job_a', 'job_b']);
});
