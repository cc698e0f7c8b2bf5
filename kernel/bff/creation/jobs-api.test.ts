/*
 * Checks the job calls against a fake server: which answers are accepted, which are taken for
 * another job or a refusal, and what is sent. Most cases lay a few changed fields over one
 * finished job, so the change decides the outcome. Reading, listing, starting and deleting are
 * covered.
 */
import { paidOf } from '@/kernel/net/paid';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import {
  CREATION_JOBS_PATH,
  deleteCreationJob,
  fetchCreationJob,
  fetchCreationJobs,
  startCreation,
} from './jobs-api';

const PAGE = 'https://apps.lumekit.example/tips';
const job = { job_id: 'job_a', kind: 'code', status: 'completed', progress: 1 };

// The artifact's address beats the job's own `open_url`. Plain http and `data:text/html` are
// dropped, and an unfinished job has no page even when it names one.
test.each([
  [{ artifact: { media_url: PAGE }, open_url: `${PAGE}/open` }, PAGE],
  [{ artifact: { media_url: 'http://apps.lumekit.example/tips' } }, undefined],
  [{ artifact: { media_url: 'data:text/html,x' }, open_url: 'javascript:x' }, undefined],
  [{ open_url: PAGE }, PAGE],
  [{ open_url: PAGE, status: 'running', progress: 0.5 }, undefined],
])('the page of the job %j', async (more, mediaUrl) => {
  signInAs('ana');
  server.answer(`${CREATION_JOBS_PATH}/job_a`, { ok: true, data: { ...job, ...more } });
  expect((await fetchCreationJob('job_a'))?.mediaUrl).toBe(mediaUrl);
});

// The asked id may contain the answered job id, as app_a1 contains a1, or match its app id. An
// answer that does neither is another job, and one without a status can't be read.
test.each([
  ['app_a1', { job_id: 'a1' }, true],
  ['app_a1', { app_id: 'app_a1' }, true],
  ['app_a1', { job_id: 'b2', app_id: 'app_b2' }, false],
  ['app_a1', { status: null }, false],
])('whoever asks for %s gets %j: %s', async (id, answer, isIt) => {
  signInAs('ana');
  server.answer(`${CREATION_JOBS_PATH}/${id}`, { ...job, ...answer });
  expect((await fetchCreationJob(id)) !== null).toBe(isIt);
});

test('the list has each job once, and none that can’t be read', async () => {
  const answer = { items: [job, job, { ...job, job_id: 'job_b' }, null] };
  // Answers 304 only when the caller sent a mark, which is how "same" comes about.
  server.responders.set(CREATION_JOBS_PATH, ({ headers }) =>
    headers['If-None-Match'] ? { status: 304 } : { body: answer, headers: { ETag: 'v1' } },
  );
  expect(await fetchCreationJobs()).toMatchObject({
    value: { jobs: [{ jobId: 'job_a' }, { jobId: 'job_b' }], etag: 'v1' },
  });
  expect(await fetchCreationJobs('v1')).toEqual({ ok: true, value: 'same' });
});

/**
 * The prompt is trimmed and the blank style left out. The kind travels in the path, so the body
 * holds the prompt alone.
 */
const wish = { kind: 'music', prompt: ' a song ', styleId: ' ' } as const;

test.each([
  [wish, { ...job, kind: 'music' }, 200, true],
  [wish, job, 200, false],
  [wish, { ok: true, data: { ...job, kind: 'music', price: null } }, 200, false],
  [wish, {}, 503, false],
])('%j, answered with %j and %d, is started: %s', async (submit, answer, status, isStarted) => {
  signInAs('ana');
  server.answer('/v1/creation/music/jobs', answer, status);
  expect((await startCreation(submit)).ok).toBe(isStarted);
  expect(server.received[0]?.body).toEqual({ prompt: 'a song' });
});

test('what can not be sent whole is not sent', async () => {
  // One field that is too long refuses the whole wish before any request is made.
  const long = [{ modelId: 'm'.repeat(65) }, { prompt: 'p'.repeat(8001) }];
  const answers = await Promise.all(long.map((more) => startCreation({ ...wish, ...more })));
  expect(answers.map(paidOf)).toEqual(['refused', 'refused']);
  expect(server.received).toEqual([]);
});

// An empty answer with status 200 counts as done, while a refusal code inside the data outweighs
// the same status.
test.each([
  [{ ok: true }, 200, true],
  ['', 200, true],
  [{ ok: false }, 200, false],
  [{ ok: true, data: { code: 'CREATION_UPSTREAM_DOWN' } }, 200, false],
  [{}, 404, false],
])('a deletion answered with %j and %d is done: %s', async (answer, status, isDone) => {
  signInAs('ana');
  server.answer(`${CREATION_JOBS_PATH}/job_a`, answer, status);
  expect(await deleteCreationJob('job_a')).toBe(isDone);
});
