/*
 * Runs the starting of a creation job against a fake server, device and clock, and checks what the
 * caller gets, which requests went out, what was cancelled and what was charged. Each test first
 * sets the server's answers, then presses through `startCreateJob` or `askCreateJob`, and last
 * reads the recorded requests, the stored orders and the ledger. The idempotency key is the main
 * evidence: one distinct key over several requests means one order, two mean that a new one was
 * made. What the app does without being awaited shows only after `settle()` or after the clock was
 * advanced, so the order of these steps matters.
 */
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { hasPublishIntent, retirePublishIntent } from '@/kernel/creation/publish/publish-intents';
import { getComputeLedgerRecords } from '@/kernel/wallet/usage-ledger';
import { device } from '@/testing/fake-device';
import { endApp } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { cancelCreateJobDetail, removeCreateJobDetail } from './job-actions';
import { createJobs, readCreateJobs } from './job-list';
import { askCreateJob, startCreateJob } from './start-job';

// Without this, the next run of the app would load the package anew, and with it a real `fetch`.
jest.mock('expo-secure-store', () => ({}));

const START = '/v1/creation/music/jobs';
/**
 * A job as the server writes it. Its prompt follows from the id, so `job('a')` was asked for as
 * "song a". A test that wants a job matched by other words has to give the prompt itself.
 */
const job = (id: string, more = {}) => ({
  job_id: id,
  kind: 'music',
  status: 'running',
  progress: 0.5,
  prompt: `song ${id}`,
  ...more,
});
/**
 * Replaces the whole list that the server has from now on. Calling it later in a test is how a job
 * turns up there.
 */
const answerJobs = (...items: object[]) => server.answer(CREATION_JOBS_PATH, { items });
const answerStart = (id: string, more = {}) =>
  server.answer(START, job(id, { status: 'queued', ...more }));
/**
 * Undefined, and not an empty array, as long as no list was read.
 */
const ids = () => createJobs.get().rows?.map(({ id }) => id);
const starts = () => server.received.filter(({ path }) => path === START);
/**
 * One entry for each request, repeated ones included. So the size of a Set of them counts orders,
 * while the length of `starts()` counts sendings.
 */
const keys = () => starts().map(({ body }) => (body as Record<string, string>).idempotency_key);
/**
 * Looks for the id "new" alone, so a job that must not be cancelled has to bear that id in these
 * tests.
 */
const isCancelled = () => server.received.some(({ path }) => path.endsWith('/new/cancel'));
/**
 * What the ledger holds for the account, one amount for each charge. A song is -8 here, so `[-8]`
 * also says that it was noted just once.
 */
const spent = async () => (await getComputeLedgerRecords()).map(({ amount }) => amount);

beforeEach(() => signInAs('ana'));

// The failed job goes because its words are the same once the blanks around " a song " are cut
// off. The completed one in the same words stays, and doesn't stand in for the new order either.
test('a job that was started comes first, in place of one that had failed at the same', async () => {
  answerJobs(
    job('bad', { status: 'failed', prompt: 'a song' }),
    job('good', { status: 'completed', prompt: 'a song' }),
  );
  // The list must be there before the start. Without it there are no rows to put the new job into,
  // as the next test shows.
  await readCreateJobs();
  answerStart('new', { prompt: 'a song' });
  expect((await startCreateJob('music', ' a song '))?.id).toBe('new');
  expect(ids()).toEqual(['new', 'good']);
});

// One new job is not the whole list, and rows made of it alone would pass for that. So the rows
// stay undefined and nothing is stored, yet `find` knows the job.
test('without a list a start makes none, and keeps none', async () => {
  answerStart('new');
  await startCreateJob('music', 'a song');
  expect([ids(), createJobs.get().find('new')?.status]).toEqual([undefined, 'queued']);
  expect([...device.values.keys()].some((key) => key.includes('create_jobs'))).toBe(false);
});

// The running job was asked for as "song a". Just the same words without options lead to it and
// send nothing; "song a with drums" begins alike but is another wish, and so are the same words
// with a style.
test.each([
  ['the same wish', 'song a', {}, 'a'],
  ['a longer wish', 'song a with drums', {}, 'new'],
  ['other options', 'song a', { styleId: 'jazz' }, 'new'],
])('a start for %s as a running job', async (_, wish, options, id) => {
  answerJobs(job('a'));
  await readCreateJobs();
  answerStart('new');
  expect((await startCreateJob('music', wish, options))?.id).toBe(id);
  expect(starts()).toHaveLength(id === 'new' ? 1 : 0);
  // The price is noted without the start waiting for it, so the ledger is read only after things
  // have settled.
  await settle();
  expect(await spent()).toEqual(id === 'new' ? [-8] : []);
});

// Three presses: the first gets no usable answer, the next two go out together with its key, and
// the last comes after the work is completed and so gets a key of its own.
test('whoever asks again after an answer got lost sends the same wish, and it is paid once', async () => {
  server.answer(START, {}, 504);
  expect(await startCreateJob('music', 'a song')).toBeNull();
  // Before it goes out it is on the device: the app may end at any moment.
  expect(keys()[0]).toBeTruthy();
  expect(device.values.get('orvanta.create.orders.u.ana')).toContain(keys()[0]);

  answerStart('new', { status: 'completed' });
  // Pressed at the same moment, and one with a blank at the end. Both must come to the same order,
  // or there would be two keys and two charges.
  const both = [startCreateJob('music', 'a song'), startCreateJob('music', 'a song ')];
  expect((await Promise.all(both)).map((made) => made?.id)).toEqual(['new', 'new']);
  expect(new Set(keys()).size).toBe(1);
  await settle();
  expect(await spent()).toEqual([-8]);

  // The first work is now known to be completed, so the same words are a new order: the second
  // distinct key.
  answerStart('second');
  server.answer(`${CREATION_JOBS_PATH}/new`, job('new', { status: 'completed' }));
  await startCreateJob('music', 'a song');
  expect(new Set(keys()).size).toBe(2);
});

// The whole bodies are compared, not just the keys. The second press knows "m1", yet what it sends
// is the first request unchanged, since the order keeps the model it was noted with.
test('the model, which is known a moment after the first press, makes no other wish of it', async () => {
  server.answer(START, {}, 504);
  await startCreateJob('music', 'a song', { modelId: undefined });
  answerStart('new');
  expect((await startCreateJob('music', 'a song', { modelId: 'm1' }))?.id).toBe('new');
  const sent = starts().map(({ body }) => JSON.stringify(body));
  expect(new Set(sent).size).toBe(1);
});

test('an answer that got lost on its way is asked for once more', async () => {
  // The request is already recorded when its responder runs, so the count is 1 during the first
  // sending. That one fails, and the repeat is answered.
  server.responders.set(START, () =>
    starts().length === 1 ? { status: 504, body: {} } : { body: job('new') },
  );
  expect((await startCreateJob('music', 'a song'))?.id).toBe('new');
  expect([starts().length, new Set(keys()).size]).toEqual([2, 1]);
  await settle();
  expect(await spent()).toEqual([-8]);
});

// The order is put on the device as if an earlier press had left it. Its prompt differs from the
// user's words, and the job in the list bears the prompt, so a match by the words alone would miss
// it.
test.each([
  ['an hour ahead', 3_600_000],
  ['two days behind', -2 * 86_400_000],
])(
  'a work without an answer is found, though the clock was %s when it was ordered',
  async (_, off) => {
    const now = Date.now();
    // With the clock an hour ahead, `at` lies 3,600,000 ms after the job was created, as if the
    // job were older than its order. The server's time puts the order 5 seconds before the job,
    // whatever the clock said.
    const sent = { at: now + off, server: now - 5000 };
    const asked = { kind: 'music', words: 'a song', wish: 'music|||a song' };
    const order = { ...asked, prompt: 'a quiet song', key: 'k1', sent };
    device.values.set('orvanta.create.orders.u.ana', JSON.stringify([order]));
    answerJobs(job('new', { prompt: 'a quiet song', created_at: new Date(now).toISOString() }));
    expect((await startCreateJob('music', 'a song'))?.id).toBe('new');
    // Found in the list, so nothing is sent: another sending could make a second job.
    expect(starts()).toEqual([]);
  },
);

/** The server makes a job of it. None of its answers to orders get through. */
function losesAnswers() {
  // A finished job in the same words is there before the order. It must not be taken for the
  // result.
  answerJobs(job('old', { status: 'completed', prompt: 'a song' }));
  server.responders.set(START, () => {
    // The new job is created at the moment of the order, the old one an hour before it.
    const [created_at, earlier] = [0, 3_600_000].map((ms) =>
      new Date(Date.now() - ms).toISOString(),
    );
    answerJobs(
      job('new', { prompt: 'a song', created_at }),
      job('old', { prompt: 'a song', created_at: earlier }),
    );
    return { status: 504, body: {} };
  });
}

// Each sending is answered with 504, so the id can have come from the list alone.
test('a job whose answers got lost is found in the list', async () => {
  losesAnswers();
  expect((await startCreateJob('music', 'a song'))?.id).toBe('new');
  await settle();
  expect(await spent()).toEqual([-8]);
});

test('what was stopped and got no answer is found in the list too, and cancelled', async () => {
  losesAnswers();
  const wait = new AbortController();
  // The responder set by `losesAnswers` is kept and called after the stop. So the server does make
  // the job, though nobody waits for it any more.
  const order = server.responders.get(START);
  server.responders.set(START, (request) => {
    wait.abort();
    return order?.(request) ?? { body: {} };
  });
  // One start and not two: what was stopped isn't sent a second time. The job is cancelled
  // nevertheless, once the list has shown it.
  expect(await startCreateJob('music', 'a song', { signal: wait.signal })).toBeNull();
  expect([starts().length, isCancelled()]).toEqual([1, true]);
});

/** Orders the song and stops it at once. The server never gets the order. */
async function stopUnsent(options = {}) {
  // Unlike in `losesAnswers`, the list stays as it is, so no job ever belongs to this order.
  const wait = new AbortController();
  server.responders.set(START, () => {
    wait.abort();
    return { status: 504, body: {} };
  });
  await startCreateJob('music', 'a song', { ...options, signal: wait.signal });
}

// In both cases a job in the stopped order's words turns up that isn't its own. In the first it
// may belong to the order in style "rock", which is still waiting; in the second it appears 200
// seconds later.
test.each([
  ['in another style, whose answer is on its way', 4000],
  ['on another device, later', 200_000],
])('what was stopped does not cancel the same words %s', async (_, wait) => {
  answerJobs();
  await stopUnsent({ styleId: 'jazz' });
  if (wait === 4000) {
    server.responders.set(START, () => new Promise<never>(() => {}));
    void startCreateJob('music', 'a song', { styleId: 'rock' });
    await settle();
  } else {
    jest.setSystemTime(Date.now() + wait);
  }
  answerJobs(job('new', { prompt: 'a song' }));
  await jest.advanceTimersByTimeAsync(4000);
  expect(isCancelled()).toBe(false);
});

// The cancelling is answered with 504, which leaves open whether it arrived. Two requests within
// the four seconds show that it was tried again.
test('a stop that the server did not hear of is told again', async () => {
  answerJobs();
  const wait = new AbortController();
  server.responders.set(START, () => {
    wait.abort();
    answerJobs(job('new', { prompt: 'a song' }));
    return { body: job('new') };
  });
  server.answer(`${CREATION_JOBS_PATH}/new/cancel`, {}, 504);
  await startCreateJob('music', 'a song', { signal: wait.signal });
  await jest.advanceTimersByTimeAsync(4000);
  expect(server.received.filter(({ path }) => path.endsWith('/new/cancel'))).toHaveLength(2);
});

// The second press comes while the cancelling is unanswered, and has to wait for its outcome. If
// the job was cancelled, a new one is made; if it had been completed first, it is the result, and
// "second" is not ordered.
test.each([
  ['cancelled', 'second'],
  ['completed', 'new'],
])('who asks again while the stopped job is being cancelled: it was %s', async (status, id) => {
  answerJobs();
  const wait = new AbortController();
  server.responders.set(START, () => {
    wait.abort();
    return { body: job('new', { prompt: 'a song' }) };
  });
  let reply = () => {};
  const replied = new Promise<void>((resolve) => {
    reply = resolve;
  });
  server.responders.set(`${CREATION_JOBS_PATH}/new/cancel`, async () => {
    await replied;
    return { body: job('new', { status }) };
  });
  void startCreateJob('music', 'a song', { signal: wait.signal });
  await settle();
  answerStart('second');
  const again = startCreateJob('music', 'a song');
  await settle();
  // Released only now, so that the second press surely falls into the time of the cancelling.
  void reply();
  expect((await again)?.id).toBe(id);
});

test('what was stopped is found although the list was slow to come', async () => {
  losesAnswers();
  const list = server.responders.get(CREATION_JOBS_PATH);
  server.responders.set(CREATION_JOBS_PATH, (request) =>
    settle().then(() => list?.(request) ?? {}),
  );
  expect((await startCreateJob('music', 'a song'))?.id).toBe('new');
});

// A 429 says nothing about what became of the earlier sending. A new key after it could get the
// same song made twice, so all three presses share one.
test('who is turned away unheard keeps the key of what may have been made', async () => {
  for (const status of [504, 429, 504]) {
    server.answer(START, {}, status);
    await startCreateJob('music', 'a song');
  }
  expect(new Set(keys()).size).toBe(1);
});

test.each(['went wrong', 'was deleted'])(
  'what %s while nobody knew of it is made anew',
  async (end) => {
    server.answer(START, {}, 504);
    await startCreateJob('music', 'a song');
    if (end === 'was deleted') await removeCreateJobDetail('lost');
    const status = end === 'went wrong' ? 'failed' : 'running';
    server.responders.set(START, ({ body }) => {
      // The server tells of the old job again for the old key. So "new" can only be had by a press
      // that gives that key up and sends another.
      const isOld = (body as Record<string, string>).idempotency_key === keys()[0];
      return { body: isOld ? job('lost', { status }) : job('new') };
    });
    expect((await startCreateJob('music', 'a song'))?.id).toBe('new');
  },
);

// The list tells this tab of the job. For the other tab, the stored row is changed directly, with
// `came` as the mark of the job found. Either way the next press sends nothing.
test.each(['this tab', 'another tab'])(
  'a job that %s has found since is the answer to the next press',
  async (finder) => {
    answerJobs();
    server.answer(START, {}, 504);
    await startCreateJob('music', 'a song');
    if (finder === 'this tab') {
      answerJobs(job('new', { status: 'completed', prompt: 'a song' }));
      await jest.advanceTimersByTimeAsync(4000);
    } else {
      const key = 'orvanta.create.orders.u.ana';
      const [row] = JSON.parse(device.values.get(key) ?? '[]');
      device.values.set(key, JSON.stringify([{ ...row, came: 'new' }]));
    }
    const before = starts().length;
    // The id is known, but neither the list nor the job's own address has the job yet. The press
    // gets null rather than a new order, as the unchanged number of starts proves further down.
    if (finder === 'another tab') expect(await startCreateJob('music', 'a song')).toBeNull();
    server.answer(`${CREATION_JOBS_PATH}/new`, job('new', { status: 'completed' }));
    expect((await startCreateJob('music', 'a song'))?.id).toBe('new');
    expect(starts()).toHaveLength(before);
  },
);

// The job in the list has the prompt "song new" and not the words of the wish. So it is recognised
// by the id that the order has kept.
test('another tab that still shows the wish finds its job at work', async () => {
  answerStart('new');
  await startCreateJob('music', 'a song', { styleId: 'jazz' });
  await settle();
  answerJobs(job('new'));
  expect((await startCreateJob('music', 'a song', { styleId: 'jazz' }))?.id).toBe('new');
  expect(starts()).toHaveLength(1);
});

// List and detail hang for good from here on. If the new start waited for either of them, `again`
// would not come to an end.
test('whoever has deleted a running work and orders the same waits for no reading', async () => {
  answerJobs();
  answerStart('old');
  await startCreateJob('music', 'a song');
  await removeCreateJobDetail('old');
  server.responders.set(CREATION_JOBS_PATH, () => new Promise<never>(() => {}));
  server.responders.set(`${CREATION_JOBS_PATH}/old`, () => new Promise<never>(() => {}));
  answerStart('new');
  const again = startCreateJob('music', 'a song');
  await settle();
  expect(ids()?.[0]).toBe('new');
  expect((await again)?.id).toBe('new');
});

// The signal fires while the list is read for the second press. That ends this press alone: the
// job of the first is neither cancelled nor promised to be published.
test('whoever stops before the work of an earlier press is found leaves it as it is', async () => {
  answerJobs();
  answerStart('new');
  await startCreateJob('music', 'a song');
  const wait = new AbortController();
  server.responders.set(CREATION_JOBS_PATH, () => {
    wait.abort();
    return { body: { items: [job('new')] } };
  });
  const again = { publish: true, signal: wait.signal };
  expect(await startCreateJob('music', 'a song', again)).toBeNull();
  expect([hasPublishIntent('new'), isCancelled()]).toEqual([false, false]);
});

// The list finds the work while the second press still waits, and the promise to publish is made
// then. The user takes it back, and the late answer must not renew it: `hearOfWork` leaves
// publishing alone once an order is made.
test('a work that was kept private while it was ordered once more stays so', async () => {
  answerJobs();
  server.answer(START, {}, 504);
  await startCreateJob('music', 'a song', { publish: true });
  let reply = () => {};
  const replied = new Promise<void>((resolve) => {
    reply = resolve;
  });
  server.responders.set(START, () => replied.then(() => ({ body: job('new') })));
  const again = startCreateJob('music', 'a song', { publish: true });
  await settle();
  answerJobs(job('new', { prompt: 'a song', created_at: new Date().toISOString() }));
  await jest.advanceTimersByTimeAsync(4000);
  expect(hasPublishIntent('new')).toBe(true);
  await retirePublishIntent('new');
  reply();
  expect((await again)?.id).toBe('new');
  expect(hasPublishIntent('new')).toBe(false);
});

// The three differ in who knows: this device, the server with its 404 alone, or nobody for sure,
// as the job still reads as running while its cancelling is under way.
test.each(['deleted', 'deleted elsewhere', 'just cancelled'])(
  'a running work that was %s is nobody’s result: the same words make a new one',
  async (end) => {
    answerJobs();
    answerStart('old');
    await startCreateJob('music', 'a song');
    server.answer(`${CREATION_JOBS_PATH}/old`, {}, 404);
    if (end === 'deleted') await removeCreateJobDetail('old');
    if (end === 'just cancelled') {
      server.answer(`${CREATION_JOBS_PATH}/old`, job('old'));
      server.responders.set(`${CREATION_JOBS_PATH}/old/cancel`, () =>
        settle().then(() => ({ body: job('old', { status: 'cancelled' }) })),
      );
      // Not awaited, so that the press below comes before the answer.
      void cancelCreateJobDetail('old');
    }
    answerStart('new');
    expect((await startCreateJob('music', 'a song'))?.id).toBe('new');
  },
);

// The stop and the job come with the same answer. The caller gets null, and the job, which would
// otherwise run on, is cancelled.
test('a start that is given up once the server has taken it is cancelled there', async () => {
  const wait = new AbortController();
  server.responders.set(START, () => {
    wait.abort();
    return { body: job('new') };
  });
  expect(await startCreateJob('music', 'a song', { signal: wait.signal })).toBeNull();
  expect(isCancelled()).toBe(true);
});

// Both presses share one order. The first gives up with null, but the second still wants the job,
// so the stop must not cancel it.
test('who stops and asks again before the answer has come keeps the job', async () => {
  const wait = new AbortController();
  let reply = () => {};
  const replied = new Promise<void>((resolve) => {
    reply = resolve;
  });
  server.responders.set(START, async () => {
    await replied;
    return { body: job('new') };
  });
  const stopped = startCreateJob('music', 'a song', { signal: wait.signal });
  await settle();
  wait.abort();
  const again = startCreateJob('music', 'a song');
  await settle();
  void reply();
  expect([await stopped, (await again)?.id]).toEqual([null, 'new']);
  expect(new Set(keys()).size).toBe(1);
  expect(isCancelled()).toBe(false);
});

test('a no to a press that was stopped doesn’t end the order that the next one has sent', async () => {
  answerJobs();
  const wait = new AbortController();
  let refuse = () => {};
  const refused = new Promise<void>((resolve) => {
    refuse = resolve;
  });
  server.responders.set(START, async () => {
    await refused;
    return { status: 429, body: {} };
  });
  const stopped = startCreateJob('music', 'a song', { signal: wait.signal });
  await settle();
  wait.abort();
  // Holds for requests from now on. The first one still waits for its own 429, which so arrives
  // after the second press has ended.
  server.answer(START, {}, 504);
  await startCreateJob('music', 'a song');
  void refuse();
  await stopped;
  await startCreateJob('music', 'a song');
  expect(new Set(keys()).size).toBe(1);
});

// The account changes while the answer is on its way. The job is ana's, so it is neither given to
// ben nor cancelled in his name.
test('a start that ends under another account belongs to nobody there', async () => {
  server.responders.set(START, () => {
    signInAs('ben');
    return { body: job('new') };
  });
  expect(await startCreateJob('music', 'a song')).toBeNull();
  expect(isCancelled()).toBe(false);
});

test('missing credits throw, and nothing else does', async () => {
  server.answer(START, {}, 402);
  await expect(startCreateJob('music', 'a song')).rejects.toThrow('Insufficient credits');
  server.answer(START, {}, 500);
  expect(await startCreateJob('music', 'a song')).toBeNull();
  // The refused wish got a new key. With the old one the server would repeat its refusal even after a top-up.
  expect(new Set(keys()).size).toBe(2);
});

// The last case has the same 402 as the first. The stop goes before it: whoever has given up is
// told of that and not of missing credits.
test.each([
  ['missing credits', 402, { reason: 'refused', status: 402 }],
  ['a server that broke', 500, { reason: 'refused', status: 500 }],
  ['a stop meanwhile', 402, { reason: 'cancelled' }],
])('who asks is told of %s', async (name, status, failure) => {
  const wait = new AbortController();
  server.responders.set(START, () => {
    if (name === 'a stop meanwhile') wait.abort();
    return { status, body: {} };
  });
  const answer = await askCreateJob('music', 'a song', { signal: wait.signal });
  expect(answer).toMatchObject({ ok: false, failure });
});

test('nothing is asked for without words, of a kind that can’t be started, or once nobody waits', async () => {
  const jobs = await Promise.all([
    startCreateJob('music', ' \n'),
    startCreateJob('podcast', 'Two hosts on rain'),
    startCreateJob('music', 'A song', { signal: AbortSignal.abort() }),
  ]);
  // Only POST requests count, so reading a list would be allowed.
  const sent = server.received.filter(({ method }) => method === 'POST');
  expect([jobs, sent]).toEqual([[null, null, null], []]);
});

// The order of the first run never gets its answer. All that the second run has of it is the row
// on the device, from which it must find the job, tell of it once, note the price and write the
// note.
test('the next run of the app finds out what has come of a wish', async () => {
  answerJobs();
  await readCreateJobs();
  server.responders.set(START, () => new Promise<never>(() => {}));
  void startCreateJob('music', 'a song', { publish: true });
  await settle();
  endApp();
  answerJobs(job('new', { prompt: 'a song', created_at: new Date().toISOString() }));
  // Required after the app's end, since the imports at the top belong to the first run and share
  // no state with the second. Subscribed before the following starts, so that no event is missed.
  const { madeOrders }: typeof import('./made-orders') = require('./made-orders');
  const late = jest.fn();
  madeOrders.subscribe(late);
  const again: typeof import('@/testing/sign-in-as') = require('@/testing/sign-in-as');
  again.signInAs('ana');
  const { followMadeOrders, followWorkOrders }: typeof import('./settle-works') =
    require('./settle-works');
  followMadeOrders();
  followWorkOrders();
  await settle();
  await settle();
  expect(late.mock.calls).toEqual([
    [{ order: expect.objectContaining({ came: 'new' }), isRequestDone: true }],
  ]);
  // One charge in all: the first run had no answer to note a price for, and the second notes it
  // once.
  const ledger: typeof import('@/kernel/wallet/usage-ledger') = require('@/kernel/wallet/usage-ledger');
  expect(await ledger.getComputeLedgerRecords()).toHaveLength(1);
  const notes: typeof import('@/kernel/today/notebook/notes/note-list') = require('@/kernel/today/notebook/notes/note-list');
  expect((await notes.todayNotes.load()).map(({ body }) => body)).toContain('a song');
});
