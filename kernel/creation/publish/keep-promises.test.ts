/*
 * Runs the keeper of publish promises against a fake server, device and connection, moves the
 * clock by hand, and judges the outcome by the requests that arrived. The keeper is started in the
 * first test alone and goes on serving the later ones, so these depend on it having run. Each test
 * signs in another user and uses other job ids, because the keeper remembers the ids it has tried.
 */
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { tellConnection } from '@/testing/fake-connection';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { keepPublishPromises } from './keep-promises';
import { promisePublishIntent } from './publish-intents';

const song = (job_id: string, status: string) => ({
  job_id,
  kind: 'music',
  status,
  progress: 0.5,
  prompt: 'Waves at night',
});
const answerJob = (id: string, status: string) =>
  server.answer(`${CREATION_JOBS_PATH}/${id}`, song(id, status));
/**
 * Job ids in the order in which they were sent, so a repeated try shows up as a repeated id.
 */
const published = () =>
  server.received
    .filter(({ method, path }) => method === 'POST' && path === PUBLICATIONS_PATH)
    .map(({ body }) => (body as Record<string, string>).job_id);

async function pass(ms: number) {
  await jest.advanceTimersByTimeAsync(ms);
  await settle();
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  server.responders.set(PUBLICATIONS_PATH, ({ body }) => {
    const { job_id, title } = (body ?? {}) as Record<string, string>;
    return { body: { content_id: `c-${job_id}`, job_id, title, status: 'published' } };
  });
});

test('a promised work is published when its job ends, whatever is on the screen', async () => {
  signInAs('ana');
  keepPublishPromises();
  // Without a promise the jobs are not followed, so a whole minute brings no request.
  await pass(60_000);
  expect(server.received).toEqual([]);

  // `b` is completed but was never promised, so it must not appear among the published.
  server.answer(CREATION_JOBS_PATH, { items: [song('a', 'running'), song('b', 'completed')] });
  answerJob('a', 'running');
  await promisePublishIntent('a');
  await pass(3_000);
  expect(published()).toEqual([]);
  answerJob('a', 'completed');
  await pass(5_000);
  expect(published()).toEqual(['a']);
  expect(lastToast()?.message).toBe('“Waves at night” is live');
  // Once the last promise is kept the jobs are no longer followed, and the count stands still.
  const asked = server.received.length;
  await pass(60_000);
  expect(server.received).toHaveLength(asked);
});

test('what ended while the app was closed is published at the next start, old works too', async () => {
  server.answer(CREATION_JOBS_PATH, { items: [song('c', 'completed')] });
  answerJob('older', 'completed');
  // The queue lies in storage before sign-in, as after a restart. `older` is missing from the list
  // and has to be read by its id.
  device.values.set('orvanta.publish.queued.u.ben', JSON.stringify(['c', 'older']));
  signInAs('ben');
  await pass(100);
  expect(published()).toEqual(['c', 'older']);
});

test('a work that could not be published is tried again with the connection, not before', async () => {
  server.responders.delete(PUBLICATIONS_PATH);
  server.answer(CREATION_JOBS_PATH, { items: [song('d', 'completed'), song('e', 'running')] });
  signInAs('cleo');
  await promisePublishIntent('d');
  // `d` stays marked as tried, so the rest of the thirty seconds adds no further request.
  await pass(30_000);
  // A try without an answer asks twice.
  expect(published()).toEqual(['d', 'd']);
  // A job can be older than the list goes back. It is asked for by its id, and published as well.
  await promisePublishIntent('old');
  await pass(100);
  // The return of the connection clears both memories: `old` is asked for again and now found
  // completed, and `d` is sent once more. Each goes unanswered and so counts twice.
  tellConnection(false);
  answerJob('old', 'completed');
  tellConnection(true);
  await pass(100);
  expect(published().slice(2).sort()).toEqual(['d', 'd', 'old', 'old']);
});
