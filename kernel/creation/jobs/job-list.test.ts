/*
 * Checks how the list of jobs is read, kept on the device, merged with single answers and
 * refreshed while jobs are being made. The tests sign in, set what the fake server answers, read
 * or subscribe, and then compare the shared list, the requests received and the text kept on the
 * device. Several responders change the account or the list in the middle of a request, to show
 * which of two overlapping events wins. Time is faked, so both the age of a list and the polling
 * are driven by hand.
 */
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { markWorkDeleted } from '@/kernel/creation/works/deleted-works';
import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { createGuestSession } from '@/kernel/session/session-record';
import { writeSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { leaveFor } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { cancelCreateJobDetail, removeCreateJobDetail } from './job-actions';
import {
  addStartedJob,
  createJobs,
  fetchCreateJobDetail,
  readCreateJobs,
  watchCreateJob,
} from './job-list';

/**
 * A job in the server's own field names. It is running unless told otherwise, so by default it
 * counts as one that is still being made.
 */
const job = (id: string, more = {}) => ({
  job_id: id,
  kind: 'music',
  status: 'running',
  progress: 0.5,
  prompt: `song ${id}`,
  ...more,
});
const answerJobs = (...items: object[]) => server.answer(CREATION_JOBS_PATH, { items });
const answerJob = (id: string, more = {}) =>
  server.answer(`${CREATION_JOBS_PATH}/${id}`, job(id, more));
/**
 * The default is read at the call, so without an argument this shows the list as it is now. It
 * gives undefined while the rows are null, which is not the same as an empty list.
 */
const idsOf = ({ rows } = createJobs.get()) => rows?.map(({ id }) => id);
const force = { force: true };
const asked = () => server.received.map(({ path }) => path.replace(CREATION_JOBS_PATH, 'jobs'));
/**
 * The kept text as it was written, under a key that ends in the account's bucket; undefined if
 * nothing was written for that account.
 */
const keptIn = (bucket: string) => device.values.get(`orvanta:create_jobs:snapshot:v2:${bucket}`);

/**
 * Moving the clock only fires the timers. Settling afterwards lets the requests they started
 * finish before anything is compared.
 */
async function pass(ms: number) {
  await jest.advanceTimersByTimeAsync(ms);
  await settle();
}

test('a guest has no jobs, and asks for none', async () => {
  expect(await readCreateJobs()).toMatchObject({ rows: [], unread: false });
  expect(server.received).toEqual([]);
});

test('the list is asked for once in a while, and stays when it can not be had', async () => {
  signInAs('ana');
  // Null rows with unread set mean that nothing is known yet. A guest's empty list, in contrast,
  // is a known answer.
  expect(await readCreateJobs()).toMatchObject({ rows: null, unread: true });
  // Job "b" differs from "a" only in its id and its prompt, and the persona named there keeps it
  // out of the list.
  answerJobs(job('a'), job('b', { prompt: 'by orvanta-demoface' }));
  expect(idsOf(await readCreateJobs())).toEqual(['a']);
  answerJobs(job('a'), job('c'));
  // The server already has "c", but the list was read a moment ago, so this unforced read doesn't
  // fetch it.
  expect(idsOf(await readCreateJobs())).toEqual(['a']);
  // Set back, a clock says nothing of how old the list is.
  jest.setSystemTime(Date.now() - 86_400_000);
  expect(idsOf(await readCreateJobs())).toEqual(['a', 'c']);
  // A forced read that fails keeps both rows, and unread stays false because a list is known. The
  // empty object matches whatever the second row holds.
  server.responders.clear();
  expect(await readCreateJobs(force)).toMatchObject({ rows: [{ id: 'a' }, {}], unread: false });
});

test('a list that has not changed is not sent again', async () => {
  signInAs('ana');
  // The job is named after the account that asks. If Ben's request carried the tag from Ana's
  // list, it would get a 304 and no jobs of his own.
  server.responders.set(CREATION_JOBS_PATH, ({ headers }) =>
    headers['If-None-Match'] === 'v1'
      ? { status: 304 }
      : { body: { items: [job(headers['X-User-Id'] ?? '')] }, headers: { ETag: 'v1' } },
  );
  expect(idsOf(await readCreateJobs())).toEqual(['ana']);
  expect(idsOf(await readCreateJobs(force))).toEqual(['ana']);
  signInAs('ben');
  expect(idsOf(await readCreateJobs())).toEqual(['ben']);
});

test('a work that was started here and deleted elsewhere leaves the list, though the server has the same list as before', async () => {
  signInAs('ana');
  // The tag stands for an empty list. A 304 therefore means "still empty", and must not be taken
  // as leave to keep the row that was added here in the meantime.
  server.responders.set(CREATION_JOBS_PATH, ({ headers }) =>
    headers['If-None-Match'] === 'none'
      ? { status: 304 }
      : { body: { items: [] }, headers: { ETag: 'none' } },
  );
  await readCreateJobs();
  addStartedJob(
    { jobId: 'new', kind: 'music', status: 'completed', progress: 1, preview: false },
    () => false,
  );
  expect(idsOf()).toEqual(['new']);
  expect(idsOf(await readCreateJobs(force))).toEqual([]);
});

test('what the last run left is there before the server answers, for its own account alone', async () => {
  const old = { id: 'old', kind: 'music', status: 'completed', progress: 1, preview: false };
  // Only the first row is fit to show: the second has the id of a seeded work, and the third lacks
  // a kind and a status.
  const rows = [old, { ...old, id: 'seed-work-1' }, { id: 'x' }];
  device.values.set('orvanta:create_jobs:snapshot:v2:u.ana', JSON.stringify(rows));
  signInAs('ana');
  expect(idsOf(await readCreateJobs())).toEqual(['old']);
  signInAs('ben');
  // Checked before any read: changing the account alone must already take Ana's rows out of sight.
  expect(createJobs.get().rows).toBeNull();
  expect(await readCreateJobs()).toMatchObject({ rows: null, unread: true });
  writeSession(createGuestSession());
  expect(idsOf(await readCreateJobs())).toEqual([]);
});

test('a kept job loses what is broken in it, and no more', async () => {
  const sound = { id: 'a', kind: 'code', status: 'completed', progress: 1, preview: false };
  // Each of these has the wrong type. The fields are dropped one by one, and a broken translation
  // leaves an empty entry for its language; only a row with an unusable kind, or one that is null,
  // is lost as a whole.
  const broken = { title: 5, summary: {}, i18n: { en: 'x', de: { title: [] } }, mediaUrl: 7 };
  const rows = [{ ...sound, ...broken, prompt: 'A timer' }, { ...sound, kind: {} }, null];
  device.values.set('orvanta:create_jobs:snapshot:v2:u.ana', JSON.stringify(rows));
  signInAs('ana');
  const kept = { ...sound, prompt: 'A timer', i18n: { en: {}, de: {} } };
  expect((await readCreateJobs()).rows).toEqual([kept]);
});

test('a list that comes after the account has changed is kept by nobody', async () => {
  signInAs('ana');
  // The account changes after the request has left and before its answer arrives, so the answer
  // belongs to Ana while Ben is signed in. It may reach neither the shared list nor Ben's kept
  // copy.
  server.responders.set(CREATION_JOBS_PATH, () => {
    signInAs('ben');
    return { body: { items: [job('a')] } };
  });
  expect(idsOf(await readCreateJobs()) ?? []).toEqual([]);
  expect(createJobs.get().find('a')).toBeNull();
  expect(keptIn('u.ben')).toBeUndefined();
});

test('an account that leaves keeps its last list, and nothing is written after it', async () => {
  signInAs('ana');
  answerJobs(job('a'));
  await readCreateJobs();
  // The account leaves while the second list is on its way. Had that list been written, "b" would
  // have replaced "a" in the kept text.
  server.responders.set(CREATION_JOBS_PATH, () => {
    announceAccountLeaving();
    return { body: { items: [job('b')] } };
  });
  await readCreateJobs(force);
  await settle();
  expect(keptIn('u.ana')).toContain('"a"');
});

test('a deleted job stays away, and the server that still names it is asked again', async () => {
  signInAs('ana');
  answerJobs(job('a'), job('b'));
  await readCreateJobs();
  // The work is only marked here, without removeCreateJobDetail, while the server goes on listing
  // it. The mark must hide it at once and also after the next answer.
  markWorkDeleted('a');
  expect(idsOf()).toEqual(['b']);
  expect(idsOf(await readCreateJobs(force))).toEqual(['b']);
  expect(server.received.map(({ method, path }) => `${method} ${path}`)).toContain(
    `DELETE ${CREATION_JOBS_PATH}/a`,
  );
});

test('a deletion that got lost is told again, though the list has not changed', async () => {
  signInAs('ana');
  server.responders.set(CREATION_JOBS_PATH, ({ headers }) =>
    headers['If-None-Match']
      ? { status: 304 }
      : { body: { items: [job('lost')] }, headers: { ETag: 'v1' } },
  );
  await readCreateJobs();
  await removeCreateJobDetail('lost');
  await settle();
  // Removing the job has already sent one DELETE. Clearing the record makes sure that the one
  // found below was sent by the forced read, which gets only a 304 without any rows.
  server.received = [];
  await readCreateJobs(force);
  await settle();
  expect(server.received.map(({ method }) => method)).toContain('DELETE');
});

test('neither whole texts nor media inside of their address are kept on the device', async () => {
  signInAs('ana');
  // The address carries the whole picture. The list in memory keeps it along with the body, and
  // only the copy on the device goes without them.
  const image_url = `data:image/png;base64,${'A'.repeat(3000)}`;
  const made = { status: 'completed', image_url, body: 'Once upon a time' };
  answerJobs(job('a', { kind: 'visual', ...made }));
  expect((await readCreateJobs()).rows?.[0]).toMatchObject({
    imageUrl: image_url,
    body: made.body,
  });
  // The copy on the device is checked only after pending work has settled. Finding "a" in it first
  // proves that something was written, so the missing picture means more than an empty store.
  await settle();
  expect(keptIn('u.ana')).toContain('"a"');
  expect(keptIn('u.ana')).not.toMatch(/data:|Once upon/);
});

test('whoever reads a job reads it for all, also by the id of its app', async () => {
  signInAs('ana');
  answerJobs(job('job_a'), job('b'));
  await readCreateJobs();
  const answer = job('job_a', { status: 'completed', app_id: 'app_a' });
  server.answer(`${CREATION_JOBS_PATH}/app_a`, answer);
  // Asked for by the app's id, the answer names job_a. It must update the row that is there, and
  // both ids must then lead to the same object, not to two copies.
  await fetchCreateJobDetail('app_a');
  expect(createJobs.get().rows?.[0]).toMatchObject({ id: 'job_a', status: 'completed' });
  expect(createJobs.get().find('app_a')).toBe(createJobs.get().rows?.[0]);
  // A job outside the list can be found after it was read, but it doesn't become a row.
  answerJob('older');
  await fetchCreateJobDetail('older');
  expect([idsOf(), createJobs.get().find('older')?.prompt]).toEqual([['job_a', 'b'], 'song older']);
});

test('an answer that was overtaken changes nothing', async () => {
  signInAs('ana');
  answerJobs(job('a'));
  await readCreateJobs();
  let reply = () => {};
  // Both reads are held back until reply is called. Their answers describe "a" as still running
  // and know nothing of "new", although by then one is cancelled and the other started.
  const late = new Promise<void>((resolve) => {
    reply = resolve;
  });
  const answerLate = async (body: object) => {
    await late;
    return { body };
  };
  server.responders.set(`${CREATION_JOBS_PATH}/a`, () => answerLate(job('a')));
  server.responders.set(CREATION_JOBS_PATH, () => answerLate({ items: [job('a')] }));
  // The order matters: the reads have to be under way before the cancel and the start, or their
  // answers would not be out of date.
  const reads = [fetchCreateJobDetail('a'), readCreateJobs(force)];
  await settle();
  server.answer(`${CREATION_JOBS_PATH}/a/cancel`, job('a', { status: 'cancelled' }));
  await cancelCreateJobDetail('a');
  const facts = { kind: 'music', status: 'queued', progress: 0, preview: false } as const;
  addStartedJob({ jobId: 'new', ...facts }, () => false);
  reply();
  await Promise.all(reads);
  expect(createJobs.get().rows?.map(({ id, status }) => `${id} ${status}`)).toEqual([
    'new queued',
    'a cancelled',
  ]);
});

test('what a work’s own answer tells beyond the list stays, whichever comes first', async () => {
  signInAs('eva');
  const done = { status: 'completed', kind: 'text' };
  let reply = () => {};
  const listed = new Promise<void>((resolve) => {
    reply = resolve;
  });
  // The listed job has no body, while its own answer has one. That answer is held until the list
  // has arrived, and a later list must not wipe out the body either.
  answerJobs(job('a', done));
  server.responders.set(`${CREATION_JOBS_PATH}/a`, async () => {
    await listed;
    return { body: job('a', { ...done, body: 'Once upon a time' }) };
  });
  const detail = fetchCreateJobDetail('a');
  await readCreateJobs();
  reply();
  expect((await detail)?.body).toBe('Once upon a time');
  await readCreateJobs(force);
  expect(createJobs.get().rows?.[0]?.body).toBe('Once upon a time');
});

test('what was started while the first list is on its way is in it', async () => {
  signInAs('dora');
  // The job starts after the list was asked for, so its absence from this answer proves nothing,
  // and it stays in front of "a".
  server.responders.set(CREATION_JOBS_PATH, () => {
    const facts = { kind: 'music', status: 'queued', progress: 0, preview: false } as const;
    addStartedJob({ jobId: 'new', ...facts }, () => false);
    return { body: { items: [job('a')] } };
  });
  expect(idsOf(await readCreateJobs())).toEqual(['new', 'a']);
  // The next answer lacks one job: it was deleted on another device.
  answerJobs(job('a'));
  // This list was asked for after "new" had started, so now its absence counts and the job is gone
  // from find as well.
  expect(idsOf(await readCreateJobs(force))).toEqual(['a']);
  expect(createJobs.get().find('new')).toBeNull();
});

test('one clock asks about all that are being made, while somebody looks', async () => {
  signInAs('ana');
  answerJobs(job('a'), job('b'), job('done', { status: 'completed' }));
  // Two watchers share one clock: the first moment brings a single request, not two.
  const leave = [createJobs.subscribe(() => {}), createJobs.subscribe(() => {})];
  await pass(0);
  expect(asked()).toEqual(['jobs']);
  // The pauses add up to 31 seconds, so four more requests follow the first and make five.
  await pass(31_000);
  // After 3, 5, 8 and 15 seconds.
  expect(asked()).toEqual(Array(5).fill('jobs'));

  // With two jobs running, the whole list is asked for. Once "b" is done only "a" is left, which
  // is then asked for by its own path, again after 3 seconds.
  answerJobs(job('a'), job('b', { status: 'completed' }));
  answerJob('a');
  await pass(15_000);
  server.received.length = 0;
  await pass(3_000);
  expect(asked()).toEqual(['jobs/a']);
  // A phone stops the clock of an app that is away.
  leaveFor(60_000);
  await pass(3_000);
  // Coming back after a minute brings one read of the list and then one of "a", not a burst for
  // all the pauses that were missed.
  expect(asked()).toEqual(['jobs/a', 'jobs', 'jobs/a']);
  // When the last watcher has gone, the clock stops although "a" is still running.
  for (const end of leave) end();
  await pass(60_000);
  expect(asked()).toHaveLength(3);
});

test('a job that is looked at is asked for until something is known of it', async () => {
  signInAs('ana');
  answerJobs();
  // The list is empty, so nothing in it calls for polling; watching "a" is what keeps the requests
  // going until its own path answers.
  const ends = [createJobs.subscribe(() => {}), watchCreateJob('a')];
  await pass(3_000);
  answerJob('a', { status: 'completed' });
  await pass(5_000);
  expect(createJobs.get().find('a')?.status).toBe('completed');
  // The job is known to be completed now, so a further minute must add no request even though it
  // is still watched.
  const known = asked().length;
  await pass(60_000);
  expect(asked()).toHaveLength(known);
  for (const end of ends) end();
});
