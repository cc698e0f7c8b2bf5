import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { markWorkDeleted } from '@/kernel/creation/works/deleted-works';
import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { createGuestSession } from '@/kernel/session/session-record';
import { writeSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { getCachedCreateJobs, readCreateJobs, restoreCreateJobs } from './job-list';
import { startCreateJob } from './start-job';

const job = (id: string, more = {}) => ({
  job_id: id,
  kind: 'music',
  status: 'running',
  progress: 0.5,
  prompt: `song ${id}`,
  ...more,
});
const answerJobs = (...items: object[]) => server.answer(CREATION_JOBS_PATH, { items });
const idsOf = (read: { rows: readonly { id: string }[] } | null) => read?.rows.map(({ id }) => id);
const starts = () =>
  server.received.filter(({ method, path }) => method === 'POST' && /jobs$/.test(path));
const keptIn = (bucket: string) => device.values.get(`orvanta:create_jobs:snapshot:v2:${bucket}`);

test('a guest has no jobs, and asks for none', async () => {
  expect(await readCreateJobs()).toEqual({ rows: [], unread: false });
  expect(server.received).toEqual([]);
});

test('the list is asked for once in a while, and stays when it can not be had', async () => {
  signInAs('ana');
  expect(await readCreateJobs()).toEqual({ rows: [], unread: true });
  answerJobs(job('a'), job('b', { prompt: 'by orvanta-demoface' }));
  expect(idsOf(await readCreateJobs())).toEqual(['a']);
  answerJobs(job('a'), job('c'));
  expect(idsOf(await readCreateJobs())).toEqual(['a']);
  expect(idsOf(await readCreateJobs({ force: true }))).toEqual(['a', 'c']);
  server.responders.clear();
  expect(idsOf(await readCreateJobs({ force: true }))).toEqual(['a', 'c']);
});

test('what the last run left is there before the server answers, for its own account alone', async () => {
  const rows = [{ id: 'old', kind: 'music', status: 'completed', progress: 1, preview: false }];
  device.values.set('orvanta:create_jobs:snapshot:v2:u.ana', JSON.stringify(rows));
  signInAs('ana');
  expect(idsOf(await restoreCreateJobs())).toEqual(['old']);
  expect(idsOf(await readCreateJobs())).toEqual(['old']);
  signInAs('ben');
  expect(getCachedCreateJobs()).toBeNull();
  expect(await readCreateJobs()).toEqual({ rows: [], unread: true });
  writeSession(createGuestSession());
  expect(getCachedCreateJobs()?.rows).toEqual([]);
});

test('a list that comes after the account has changed is kept by nobody', async () => {
  signInAs('ana');
  server.responders.set(CREATION_JOBS_PATH, () => {
    signInAs('ben');
    return { body: { items: [job('a')] } };
  });
  expect((await readCreateJobs()).rows).toEqual([]);
  expect(getCachedCreateJobs()?.rows ?? []).toEqual([]);
  expect(keptIn('u.ben')).toBeUndefined();
});

test('an account that leaves keeps its last list, and nothing is written after it', async () => {
  signInAs('ana');
  answerJobs(job('a'));
  await readCreateJobs();
  server.responders.set(CREATION_JOBS_PATH, () => {
    announceAccountLeaving();
    return { body: { items: [job('b')] } };
  });
  await readCreateJobs({ force: true });
  await settle();
  expect(keptIn('u.ana')).toContain('"a"');
});

test('a deleted job stays away, and the server that still names it is asked again', async () => {
  signInAs('ana');
  answerJobs(job('a'), job('b'));
  await readCreateJobs();
  markWorkDeleted('a');
  expect(idsOf(getCachedCreateJobs())).toEqual(['b']);
  expect(idsOf(await readCreateJobs({ force: true }))).toEqual(['b']);
  expect(server.received.map(({ method, path }) => `${method} ${path}`)).toContain(
    `DELETE ${CREATION_JOBS_PATH}/a`,
  );
});

test('media that stand inside of their address are not kept on the device', async () => {
  signInAs('ana');
  const image_url = `data:image/png;base64,${'A'.repeat(3000)}`;
  answerJobs(job('a', { kind: 'visual', status: 'completed', image_url }));
  expect((await readCreateJobs()).rows[0]?.imageUrl).toBe(image_url);
  await settle();
  expect(keptIn('u.ana')).toContain('"a"');
  expect(keptIn('u.ana')).not.toContain('data:');
});

describe('a start', () => {
  const answerStart = (id: string, more = {}) =>
    server.answer('/v1/creation/music/jobs', job(id, { status: 'queued', ...more }));

  beforeEach(() => signInAs('ana'));

  test('shows its job first, in place of one that had failed at the same', async () => {
    answerJobs(
      job('bad', { status: 'failed', prompt: 'a song' }),
      job('good', { status: 'completed', prompt: 'a song' }),
    );
    await readCreateJobs();
    answerStart('new', { prompt: 'a song' });
    expect((await startCreateJob('music', ' a song '))?.id).toBe('new');
    expect(idsOf(getCachedCreateJobs())).toEqual(['new', 'good']);
  });

  test('without a list neither makes one nor keeps one', async () => {
    answerStart('new');
    await startCreateJob('music', 'a song');
    expect(getCachedCreateJobs()).toBeNull();
    expect(keptIn('u.ana')).toBeUndefined();
  });

  test.each([
    ['the same wish', 'song a', {}, 'a'],
    ['a longer wish', 'song a with drums', {}, 'new'],
    ['other options', 'song a', { styleId: 'jazz' }, 'new'],
  ])('for %s as a running job', async (_, wish, options, id) => {
    answerJobs(job('a'));
    await readCreateJobs();
    answerStart('new');
    expect((await startCreateJob('music', wish, options))?.id).toBe(id);
    expect(starts()).toHaveLength(id === 'new' ? 1 : 0);
  });

  test('that is given up once the server has taken it is cancelled there', async () => {
    const wait = new AbortController();
    server.responders.set('/v1/creation/music/jobs', () => {
      wait.abort();
      return { body: job('new') };
    });
    expect(await startCreateJob('music', 'a song', { signal: wait.signal })).toBeNull();
    expect(server.received.at(-1)?.path).toBe(`${CREATION_JOBS_PATH}/new/cancel`);
  });

  test('that ends under another account belongs to nobody there', async () => {
    server.responders.set('/v1/creation/music/jobs', () => {
      signInAs('ben');
      return { body: job('new') };
    });
    expect(await startCreateJob('music', 'a song')).toBeNull();
    expect(server.received.some(({ path }) => path.endsWith('/cancel'))).toBe(false);
  });

  test('without credits throws, and nothing else does', async () => {
    server.answer('/v1/creation/music/jobs', {}, 402);
    await expect(startCreateJob('music', 'a song')).rejects.toThrow('Insufficient credits');
    server.answer('/v1/creation/music/jobs', {}, 500);
    expect(await startCreateJob('music', 'a song')).toBeNull();
    expect(await startCreateJob('podcast', 'a talk')).toBeNull();
  });
});
