/*
 * Drives publishing, withdrawing, promises, list reads and the queue watch against a fake server
 * and a fake device, and checks what the ledger says afterwards. A typical test signs somebody in,
 * sets how the server answers, calls the real functions and then compares the outcome, the phase
 * and the number of requests. The ledger, the session, the device and the server are shared by the
 * modules under test, so the order of steps matters: a responder has to stand before the call that
 * reaches it, and a later one for the same path replaces it.
 */
import type { Publication } from '@/kernel/bff/publications/publication';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { clearSession } from '@/kernel/session/session-store';
import { announceKvChange } from '@/kernel/storage/kv-change';
import { device } from '@/testing/fake-device';
import { leaveFor } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import {
  hasPublishIntent,
  promisePublishIntent,
  readAutoPublish,
  settledAutoPublish,
  writeAutoPublish,
} from './publish-intents';
import { loadPublications, refreshPublishPhase, syncPublishLedger } from './publish-ledger';
import {
  adoptPublications,
  hydratePublishStates,
  listPublishedContents,
  publishStates,
  readPublishState,
  subscribePublishState,
  writePublishState,
} from './publish-state';
import { publishWithUndo } from './publish-with-undo';
import { publishWork, withdrawPublicationById, withdrawWork } from './publish-work';
import { watchQueuedPublications } from './queued-watch';
import { redeemFinishedWorks } from './redeem-works';

/**
 * A publication as the server sends it, with snake case names. Tests that hand a list straight to
 * `adoptPublications` use `listedWork` instead, which has the app's own field names.
 */
interface Row {
  content_id: string;
  job_id?: string;
  title: string;
  status: string;
}

/** The platform, with what it has been sent. */
function answerPublishing(status = 'published') {
  // Handed back to the test and read anew by each GET, so a test changes what the server lists by
  // pushing to this array, emptying it or editing its rows.
  const rows: Row[] = [];
  server.responders.set(PUBLICATIONS_PATH, ({ method, body }) => {
    if (method === 'GET') return { body: { ok: true, data: { items: rows } } };
    const { job_id, title } = body as Row;
    // The content id follows from the job id, so publishing "j1" twice gives "c-j1" both times, as
    // if the server returned the earlier publication.
    const row = { content_id: `c-${job_id}`, job_id, title, status };
    rows.push(row);
    // Lets a later withdrawal of this publication succeed. The row itself stays in the list with
    // its old status.
    server.answer(`${PUBLICATIONS_PATH}/${row.content_id}`, { ok: true });
    return { body: { ok: true, data: row } };
  });
  return rows;
}

/**
 * Counts by method over all paths: POST stands for publishing, DELETE for withdrawing and GET for
 * reading the list.
 */
const asked = (wanted: string) => server.received.filter(({ method }) => method === wanted).length;
const work = (jobId: string, title = jobId) => ({ jobId, title, status: 'completed' });
const phaseOf = (jobId: string) => readPublishState(jobId).phase;
/**
 * Without a `jobId` in `more`, the ledger files the state under the content id.
 */
const listedWork = (contentId: string, more: Partial<Publication> = {}): Publication => ({
  ...{ contentId, title: 'A', status: 'published' },
  ...more,
});

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});

test('a work is published once, and withdrawn under its content id', async () => {
  signInAs('ana');
  answerPublishing();
  expect(await publishWork(work('j1'))).toBe('published');
  // The phase is already "published", so `publishWork` returns before it sends anything and the
  // count of POSTs stays at 1.
  expect(await publishWork(work('j1'))).toBe('already-published');
  expect(asked('POST')).toBe(1);
  expect(readPublishState(' j1 ')).toMatchObject({ phase: 'published', contentId: 'c-j1' });
  expect(await withdrawWork('j1')).toBe(true);
  expect(phaseOf('j1')).toBe('idle');
  // Once withdrawn, the job reads as idle and has no content id, so this returns false without a
  // second DELETE.
  expect(await withdrawWork('j1')).toBe(false);
  expect(asked('DELETE')).toBe(1);
});

test('a work whose answer got lost is public, and nobody reads that it failed', async () => {
  signInAs('ana');
  const row = { content_id: 'c1', job_id: 'j1', title: 'A', status: 'published' };
  const keys: unknown[] = [];
  server.responders.set(PUBLICATIONS_PATH, ({ headers }) => {
    keys.push(headers['Idempotency-Key']);
    return keys.length === 1 ? { status: 504 } : { body: { ok: true, data: row } };
  });
  expect(await publishWork(work('j1'))).toBe('published');
  // Both requests carry the same key, which shows that the second is a repeat of the first and
  // that the server can tell it is the same publication.
  expect(keys).toEqual(['publish-j1', 'publish-j1']);
});

test('what the platform has done counts, though every answer to it got lost', async () => {
  signInAs('ana');
  const rows = answerPublishing();
  // Taken before the responder is replaced, so that the new one can still let the server do its
  // work and then lose the answer.
  const act = server.responders.get(PUBLICATIONS_PATH);
  server.responders.set(PUBLICATIONS_PATH, async (request) => {
    if (request.method === 'GET') return act?.(request) ?? {};
    // Only the first POST adds a row. Without this check each repeat would add the same
    // publication again.
    if (rows.length === 0) await act?.(request);
    return { status: 504 };
  });
  // No POST was answered, so the outcome comes from the list, where the job's row stands as
  // published.
  expect(await publishWork(work('j1'))).toBe('published');
  server.responders.set(`${PUBLICATIONS_PATH}/c-j1`, () => {
    for (const row of rows) row.status = 'withdrawn';
    return { status: 504 };
  });
  expect(await withdrawWork('j1')).toBe(true);
  expect(phaseOf('j1')).toBe('idle');
  // The list can be read and shows the row only as withdrawn, so this is a plain failure. After
  // the reset below not even the list can be read, which turns the same call into "unknown".
  expect(await publishWork(work('j1'))).toBe('failed');
  server.reset();
  expect(await publishWork(work('j1'))).toBe('unknown');
});

// The running work is turned away before anything is written, so its phase stays idle. The other
// is sent, and the answer says "withdrawn", which does not count as out, so "failed" is written.
test.each([
  ['a running work', { status: 'running' }, 'need-finished', 'idle'],
  ['a work whose publication was withdrawn', {}, 'failed', 'failed'],
])('%s is not published', async (_, fields, outcome, phase) => {
  signInAs('ana');
  answerPublishing('withdrawn');
  expect(await publishWork({ ...work('j2'), ...fields })).toBe(outcome);
  expect(phaseOf('j2')).toBe(phase);
});

test('a guest is asked to sign in, and nothing is sent', async () => {
  expect(await publishWork(work('j3'))).toBe('need-sign-in');
  expect(server.received).toHaveLength(0);
});

test('what comes after a change of the account is not kept for anybody', async () => {
  signInAs('ana');
  server.responders.set(PUBLICATIONS_PATH, () => {
    // The account changes between the request and its answer. `publishWork` still returns the
    // outcome but skips the write, because the workspace it started in is no longer current.
    signInAs('ben');
    return { body: { content_id: 'c4', title: 'A', status: 'published' } };
  });
  expect(await publishWork(work('j4'))).toBe('published');
  expect(publishStates.get().size).toBe(0);
  expect([...device.values.keys()].filter((key) => key.includes('publish.state'))).toEqual([]);
});

test('a promise is kept once, told with an Undo, and stands after a failure', async () => {
  signInAs('cleo');
  await promisePublishIntent(' j5 ');
  await promisePublishIntent('j6');
  server.answer(PUBLICATIONS_PATH, {}, 500);
  expect(await redeemFinishedWorks([work('j5', 'Waves')])).toBe(0);
  expect([phaseOf('j5'), hasPublishIntent('j5')]).toEqual(['failed', true]);

  answerPublishing();
  // Two runs at once for one promise: the first publishes and counts 1, the second finds nothing
  // left to do and counts 0.
  const both = [redeemFinishedWorks([work('j5', 'Waves')]), redeemFinishedWorks([work('j5')])];
  expect(await Promise.all(both)).toEqual([1, 0]);
  expect(lastToast()?.message).toBe('“Waves” is live');
  expect([hasPublishIntent('j5'), hasPublishIntent('j6')]).toEqual([false, true]);
  const news = lastToast();
  expect(news?.isSo?.()).toBe(true);
  // The button returns no promise, so the test has to settle before it looks at the result of the
  // withdrawal.
  news?.action?.onPress();
  await settle();
  expect([phaseOf('j5'), news?.isSo?.()]).toEqual(['idle', false]);
  expect(toasts().at(-1)).toBe('Taken down');
});

test('that a work is live is told also where the device keeps nothing', async () => {
  signInAs('gus');
  answerPublishing();
  // The ledger in memory holds the state even when no receipt can be written, and `isSo` reads
  // from there.
  device.refuses = () => true;
  await publishWithUndo(work('j1'));
  expect([lastToast()?.message, lastToast()?.isSo?.()]).toEqual(['Your work is live', true]);
});

test('a work that was taken down on another device is not published by an older promise', async () => {
  signInAs('finn');
  const rows = answerPublishing();
  // This read finds an empty list. The withdrawn row is added only afterwards, so what is known
  // here before the promise is redeemed says nothing of it.
  await loadPublications();
  await promisePublishIntent('j10');
  rows.push({ content_id: 'c1', job_id: 'j10', title: 'A', status: 'withdrawn' });
  expect(await redeemFinishedWorks([work('j10')])).toBe(0);
  await settle();
  expect([asked('POST'), hasPublishIntent('j10')]).toEqual([0, false]);
});

test('several works are told in one toast, those that wait in another', async () => {
  signInAs('dora');
  answerPublishing('pending');
  for (const id of ['j7', 'j8']) await promisePublishIntent(id);
  // "j9" was never promised, so it is neither published nor counted. The status "pending" becomes
  // the phase "queued".
  await redeemFinishedWorks([work('j7'), work('j8'), work('j9')]);
  expect(toasts().at(-1)).toBe('Works being processed: 2');
  expect([...publishStates.get()].map(([id, { phase }]) => [id, phase])).toEqual([
    ['j7', 'queued'],
    ['j8', 'queued'],
  ]);
});

test('a complete list drops what it lacks, but nothing that is younger than its answer may be', async () => {
  signInAs('ana');
  await writePublishState('old', { phase: 'published', contentId: 'c1' });
  await writePublishState('moved', { phase: 'published', contentId: 'c2' });
  // Makes the first two writes old enough for a list to overrule them, while "new" is written
  // after the jump and outlives even the complete, empty list.
  jest.setSystemTime(Date.now() + 90_001);
  await writePublishState('new', { phase: 'queued', contentId: 'c3' });
  const listed = [listedWork('c2')];

  // An incomplete list proves nothing by what it lacks: "c1" is missing from it, yet all three
  // states remain.
  await adoptPublications({ publications: listed, complete: false });
  expect(publishStates.get().size).toBe(3);
  const withdrawn = listedWork('c1', { status: 'withdrawn' });
  await adoptPublications({ publications: [...listed, withdrawn], complete: false });
  expect(phaseOf('old')).toBe('idle');
  await adoptPublications({ publications: [], complete: true });
  expect([...publishStates.get().keys()]).toEqual(['new']);
});

test.each([
  ['another of the same work', { content_id: 'c2', job_id: 'j1', title: 'A', status: 'published' }],
  ['one that the list has no room for', { content_id: '' }],
])('a refused withdrawal is not told as done: %s', async (_, row) => {
  // Receipts lie on the device by job. This one names "c2", while the server also lists "c1" for
  // the same job, so the withdrawal must be judged by content id.
  const receipts = { j1: { phase: 'published', contentId: 'c2' } };
  device.values.set('orvanta.publish.state.u.ana', JSON.stringify(receipts));
  signInAs('ana');
  const rows = answerPublishing();
  rows.push({ content_id: 'c1', job_id: 'j1', title: 'A', status: 'published' }, row as Row);
  server.answer(`${PUBLICATIONS_PATH}/c2`, {}, 403);
  expect(await withdrawPublicationById('c2')).toBe(false);
});

test('a list from before a withdrawal does not bring the work back', async () => {
  signInAs('ana');
  const rows = answerPublishing();
  await publishWork(work('j1'));
  const before = [...rows];
  server.responders.set(PUBLICATIONS_PATH, async () => {
    // The withdrawal happens while the list is being asked for, so the answer still shows the work
    // as published although it is older than the withdrawal.
    await withdrawWork('j1');
    return { body: { ok: true, data: { items: before } } };
  });
  await loadPublications();
  expect(phaseOf('j1')).toBe('idle');
  answerPublishing();
  // The new publication has the same content id and takes the place of the withdrawn entry in the
  // ledger, so the next list no longer finds it marked as taken down.
  expect(await publishWork(work('j1'))).toBe('published');
  const publications = [listedWork('c-j1', { jobId: 'j1' })];
  await adoptPublications({ publications, complete: true });
  expect(phaseOf('j1')).toBe('published');
});

test('what another tab publishes is soon known here', async () => {
  signInAs('ana');
  const rows = answerPublishing();
  await syncPublishLedger();
  rows.push({ content_id: 'c1', job_id: 'j1', title: 'A', status: 'published' });
  const key = 'orvanta.publish.state.u.ana';
  device.values.set(key, JSON.stringify({ j1: { phase: 'published', contentId: 'c1' } }));
  announceKvChange([key]);
  await jest.advanceTimersByTimeAsync(100);
  await settle();
  expect(phaseOf('j1')).toBe('published');
  const reads = asked('GET');
  // The receipts now agree with the ledger, so the second announcement leads to no further read.
  announceKvChange([key]);
  await jest.advanceTimersByTimeAsync(100);
  expect(asked('GET')).toBe(reads);
});

test('the newest three hundred receipts are kept', async () => {
  signInAs('ana');
  await hydratePublishStates();
  // Lists come with the latest first, so of 301 entries "c300" is the oldest and the one that gets
  // no receipt.
  const publications = Array.from({ length: 301 }, (_, at) =>
    listedWork(`c${at}`, { jobId: `j${at}` }),
  );
  await adoptPublications({ publications, complete: true });
  const kept = JSON.parse(device.values.get('orvanta.publish.state.u.ana') ?? '{}');
  expect([kept.j0, kept.j299, kept.j300]).toEqual([
    { phase: 'published', contentId: 'c0' },
    { phase: 'published', contentId: 'c299' },
    undefined,
  ]);
});

test('listeners hear of each change, also of a publication that has no job here', async () => {
  signInAs('ana');
  await hydratePublishStates();
  await adoptPublications({ publications: [listedWork('c9')], complete: true });
  const heard: string[] = [];
  // Subscribed after "c9" was adopted, so its arrival is not heard, only its end. It is then told
  // under its content id, as it has no job.
  const leave = subscribePublishState((id, { phase }) => heard.push(`${id} ${phase}`));
  await writePublishState('j1', { phase: 'publishing' });
  await writePublishState('j1', { phase: 'queued', contentId: 'c1' });
  await writePublishState('j2', { phase: 'published', contentId: 'c2' });
  expect(Object.fromEntries(listPublishedContents())).toEqual({
    ...{ c1: 'queued', c2: 'published', c9: 'published' },
  });
  server.answer(`${PUBLICATIONS_PATH}/c9`, { ok: true });
  await withdrawPublicationById('c9');
  leave();
  expect(heard).toEqual(['j1 publishing', 'j1 queued', 'j2 published', 'c9 idle']);
});

test('the ledger is read once an account, and a recheck tells what has gone', async () => {
  signInAs('emil');
  const rows = answerPublishing();
  rows.push({ content_id: 'c1', job_id: 'j1', title: 'A', status: 'published' });
  await Promise.all([syncPublishLedger(), syncPublishLedger()]);
  await syncPublishLedger();
  expect(asked('GET')).toBe(1);
  expect(phaseOf('j1')).toBe('published');
  // The server loses the row, and the clock moves on so that the entry is old enough to be dropped
  // by the next list.
  rows.length = 0;
  jest.setSystemTime(Date.now() + 90_001);
  expect(await refreshPublishPhase('j1')).toBe('gone');
  clearSession();
  expect(await loadPublications()).toBeNull();
});

test('one watch for all looks eight times, and again after a long absence', async () => {
  signInAs('ana');
  answerPublishing();
  await writePublishState('j1', { phase: 'queued', contentId: 'c1' });
  // Two members share one timer: two separate watches would double the reads counted below.
  const ends = [watchQueuedPublications(), watchQueuedPublications()];
  // The waiting work is written anew each time. Once it is older, the server's empty list would remove it.
  for (let at = 0; at < 10; at += 1) {
    // The same job keeps waiting, so the roster stays "j1" and the count of reads does not start
    // over. Of the ten ticks the first eight read, the ninth stops the timer and the tenth never
    // comes.
    await writePublishState('j1', { phase: 'queued', contentId: 'c1' });
    jest.advanceTimersByTime(9_000);
    await settle();
  }
  expect(asked('GET')).toBe(8);
  // Below the 30,000 ms that count as a long absence, so nothing is read. The 45,000 ms further
  // down lead to one read at once and a new round.
  leaveFor(20_000);
  await settle();
  expect(asked('GET')).toBe(8);
  leaveFor(45_000);
  await settle();
  expect(asked('GET')).toBe(9);
  // The watch stops only when the last member has left, so both ways out are called before the
  // final tick is tried.
  for (const end of ends) end();
  jest.advanceTimersByTime(9_000);
  await settle();
  expect(asked('GET')).toBe(9);
});

test('whoever acts on the choice waits for it, and takes one that cannot be read for "off"', async () => {
  device.values.set('orvanta.publish.auto.u.ana', '0');
  signInAs('ana');
  // Asked right after the sign-in, before the stored choice has been read, this still gives true.
  // The settled reading waits for the device and gives the stored "off".
  expect(readAutoPublish()).toBe(true);
  expect(await settledAutoPublish()).toBe(false);
  await writeAutoPublish(true);
  expect(await settledAutoPublish()).toBe(true);
  signInAs('ben');
  device.refuses = (operation) => operation === 'read';
  expect(await settledAutoPublish()).toBe(false);
});
