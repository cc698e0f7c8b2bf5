/*
 * Runs the whole create studio hook against a fake server, device and router: writing, ordering
 * works, losing answers, signing in and out, and handing texts over. Most tests write a text,
 * press generate and compare what is left in the field with what was ordered and what is kept on
 * the device. A change of account takes two steps, the session first and then a rerender with the
 * new `account`. Texts are kept per account, so tests that must not meet each other's texts use
 * different user names.
 */
import { act } from '@testing-library/react-native';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { cancelCreateJobDetail, removeCreateJobDetail } from '@/kernel/creation/jobs/job-actions';
import { hasPublishIntent, writeAutoPublish } from '@/kernel/creation/publish/publish-intents';
import { expireSession } from '@/kernel/session/session-renewal';
import { announceKvChange } from '@/kernel/storage/kv-change';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { loadKeptPrompt } from './kept-prompt';
import { useCreateStudio } from './use-studio';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables whose names
 * begin with `mock`. It is read at each call of the hook, so a test can change it between renders.
 */
let mockIsFocused = true;
jest.mock('expo-router', () => ({
  ...jest.requireActual('@/testing/fake-router'),
  useIsFocused: () => mockIsFocused,
}));

const onOpenJob = jest.fn();
/**
 * The account comes in as a prop, so `rerender` can change it while the hook stays mounted.
 * Without a user id the visitor is a guest.
 */
const openStudio = (userId?: string, address = '/create?category=music') =>
  renderHookInApp(
    ({ account }: { account: string }) =>
      useCreateStudio({
        account,
        isOpen: true,
        onMode: jest.fn(),
        onOpenJob,
      }),
    { userId, address, initialProps: { account: userId ?? 'guest' } },
  );
/** Without the parameter the address would keep that of the visit before. */
const NO_CATEGORY = '/create?category=';
type Studio = Awaited<ReturnType<typeof openStudio>>['result'];

const write = (studio: Studio, text: string) => act(async () => studio.current.prompt.edit(text));
/**
 * Sends whatever the field holds at the press. `settle` runs within the same `act`, so answers
 * that are ready have been dealt with afterwards; an answer held back leaves the run going.
 */
const generate = (studio: Studio) =>
  act(async () => {
    studio.current.run.request(studio.current.prompt.prompt, {});
    await settle();
  });

/** The platform makes whatever does not hold the word "whale". */
function answerStarts(): string[] {
  // Filled as requests come in, and returned as the live array. Refused prompts take no number, so
  // the first accepted one is `j1` even when a whale came before it.
  const started: string[] = [];
  server.responders.set('/v1/creation/music/jobs', ({ body }) => {
    const { prompt } = body as { prompt: string };
    if (prompt.includes('whale')) return { status: 500, body: {} };
    started.push(prompt);
    const job = { job_id: `j${started.length}`, kind: 'music', status: 'running', prompt };
    return { body: { ok: true, data: job } };
  });
  return started;
}

// The mock is shared by all tests, and some of them require that it was not called.
beforeEach(() => {
  onOpenJob.mockClear();
});

test('the text is gone once a job has come of it, and back when none has', async () => {
  const started = answerStarts();
  const { result } = await openStudio('ana');
  await act(settle);
  await write(result, 'A song about a whale');
  // A draft recognizes its text by this number.
  const { writing } = result.current.prompt;
  await generate(result);
  // The refused text comes back under the number it had, so a draft tied to it still fits.
  expect(result.current.prompt).toMatchObject({ prompt: 'A song about a whale', writing });
  expect(result.current.run.isRunning).toBe(false);

  await write(result, 'A song about a fox');
  await generate(result);
  // The copy on the device has to go as well, or the next visit would bring back a text already
  // made into a job.
  expect([result.current.prompt.prompt, (await loadKeptPrompt()).text]).toEqual(['', '']);
  expect(result.current.prompt.writing).toBeGreaterThan(writing);
  expect(started).toEqual(['A song about a fox']);
  expect(onOpenJob).toHaveBeenCalledWith(expect.objectContaining({ id: 'j1' }));
});

test('of several requests only those come back of which nothing has come', async () => {
  const started = answerStarts();
  const { result } = await openStudio('ben');
  await act(settle);
  // Splits into three works. The middle one is refused, so the two around it show that a failure
  // doesn't stop the rest.
  await write(result, 'Write a song; compose a whale song; make an intro');
  const { writing } = result.current.prompt;
  await generate(result);
  expect(started).toEqual(['Write a song', 'make an intro']);
  expect(result.current.prompt.prompt).toBe('compose a whale song');
  // Saved, it would replace the draft with all three.
  expect(result.current.prompt.writing).toBeGreaterThan(writing);
  expect(toasts()).toContain('Making 3 works at once');
});

test.each([
  ['deleted', removeCreateJobDetail],
  ['cancelled', cancelCreateJobDetail],
])('a work that was %s while another is still being ordered is not opened', async (_, end) => {
  let answer = () => {};
  // A promise runs its function at once, so `answer` is the real one before any request can wait
  // for it.
  const answered = new Promise<void>((done) => {
    answer = done;
  });
  server.responders.set('/v1/creation/music/jobs', async ({ body }) => {
    const isFirst = (body as { prompt: string }).prompt === 'Write a song';
    // Holds back the second work alone. The run therefore stays open while the first, already
    // there, is deleted or cancelled.
    if (!isFirst) await answered;
    return { body: { job_id: isFirst ? 'first' : 'second', kind: 'music', status: 'running' } };
  });
  const cancelled = { job_id: 'first', kind: 'music', status: 'cancelled' };
  server.answer(`${CREATION_JOBS_PATH}/first/cancel`, cancelled);
  const { result } = await openStudio('dora');
  await act(settle);
  await write(result, 'Write a song; compose a waltz');
  await generate(result);
  await act(async () => {
    // The order matters: the first job ends before the second answer lets the run finish and
    // choose what to open.
    await end('first');
    answer();
    await settle();
  });
  expect(result.current.run.isRunning).toBe(false);
  expect(onOpenJob).not.toHaveBeenCalled();
});

test('of several works whose answers got lost, one that is there leaves the text', async () => {
  // A gateway timeout leaves open whether the work was made, so at first the whole text comes
  // back.
  server.answer('/v1/creation/music/jobs', {}, 504);
  const { result } = await openStudio('bea');
  await act(settle);
  await write(result, 'Write a song; compose a waltz');
  await generate(result);
  expect(result.current.prompt.prompt).toBe('Write a song; compose a waltz');
  const made = { job_id: 'j1', kind: 'music', status: 'running', prompt: 'Write a song' };
  // The job list now shows that one of the two was made after all. Its prompt is what ties it to
  // the words in the field.
  server.answer(CREATION_JOBS_PATH, { items: [made] });
  await pass(5000);
  const kept = (await loadKeptPrompt()).text;
  expect([result.current.prompt.prompt, kept]).toEqual(['compose a waltz', 'compose a waltz']);
});

test('a run that is stopped gives its text back, and the job that still comes is cancelled', async () => {
  let answer = () => {};
  const data = { job_id: 'j1', kind: 'music', status: 'running' };
  server.responders.set('/v1/creation/music/jobs', async () => {
    // `answer` is set anew when the request arrives, so it may be called only after `generate`.
    await new Promise<void>((done) => {
      answer = done;
    });
    return { body: { ok: true, data } };
  });
  const { result } = await openStudio('cleo');
  await act(settle);
  await write(result, 'A song about a fox');
  await generate(result);
  expect(result.current.prompt.prompt).toBe('');
  await act(async () => result.current.run.stop());
  expect(result.current.prompt.prompt).toBe('A song about a fox');
  await act(async () => {
    answer();
    await settle();
  });
  // Stopping can't call back a request that is under way. The job it yields is cancelled once its
  // id is known, and isn't opened.
  expect(server.received.some(({ path }) => path.endsWith('j1/cancel'))).toBe(true);
  expect(onOpenJob).not.toHaveBeenCalled();
});

test('what is written while a work is asked for stays whole, though it begins with the same words', async () => {
  let answer = () => {};
  const data = { job_id: 'j1', kind: 'music', status: 'running', prompt: 'A song about a fox' };
  server.responders.set('/v1/creation/music/jobs', async () => {
    await new Promise<void>((done) => (answer = done));
    return { body: { ok: true, data } };
  });
  const { result } = await openStudio('dora');
  await act(settle);
  await write(result, 'A song about a fox');
  await generate(result);
  // Taking the sent words out line by line would leave just "in the snow", as they match the first
  // line exactly. The longer text counts as new and stays whole.
  await write(result, 'A song about a fox\nin the snow');
  await act(async () => {
    answer();
    await settle();
  });
  expect(result.current.prompt.prompt).toBe('A song about a fox\nin the snow');
});

test('a text whose sign-in had expired starts by itself after the next one', async () => {
  const { result, rerender } = await openStudio('gus');
  await act(settle);
  await write(result, 'A song about a fox');
  // The session ends while the request is being answered, so the text was sent but not taken on.
  server.responders.set('/v1/creation/music/jobs', () => {
    expireSession();
    return { status: 401 };
  });
  await generate(result);
  await rerender({ account: 'guest' });
  await pass(2_000);
  // The wait for a new sign-in is not reported as a failure.
  expect(toasts()).toEqual([]);

  // Has to be in place before the sign-in, since the waiting text is sent without another press.
  const started = answerStarts();
  await act(async () => signInAs('gus'));
  await rerender({ account: 'gus' });
  await pass(1_000);
  expect(started).toEqual(['A song about a fox']);
  expect(result.current.prompt.prompt).toBe('');
});

test('what was just being written when the sign-in expired is there after the next one', async () => {
  const { result, rerender } = await openStudio('vic');
  await act(settle);
  await write(result, 'A song about a fox');
  // Comes right after the write, with no 400 ms pause, so the text must be saved at the moment the
  // account changes.
  await act(async () => expireSession());
  await rerender({ account: 'guest' });
  await pass(1_000);
  // The guest who follows doesn't get to see the text.
  expect(result.current.prompt.prompt).toBe('');
  await act(async () => signInAs('vic'));
  await rerender({ account: 'vic' });
  await act(settle);
  expect(result.current.prompt.prompt).toBe('A song about a fox');
});

test('what was taken on before the sign-in had expired is not ordered again after the next one', async () => {
  const { result, rerender } = await openStudio('ike');
  await act(settle);
  await write(result, 'Write a song; compose a waltz');
  const started = answerStarts();
  // Keeps the plain responder so that the next one can wrap it, and so that it can be put back
  // before the second sign-in.
  const taken = server.responders.get('/v1/creation/music/jobs');
  server.responders.set('/v1/creation/music/jobs', async (request) => {
    if (JSON.stringify(request.body).includes('waltz')) {
      // The other one is there by then.
      await settle();
      expireSession();
      return { status: 401 };
    }
    return taken?.(request) ?? {};
  });
  await generate(result);
  await act(settle);
  await rerender({ account: 'guest' });
  if (taken) server.responders.set('/v1/creation/music/jobs', taken);
  await act(async () => signInAs('ike'));
  await rerender({ account: 'ike' });
  await pass(1_000);
  // The refused waltz returned before it was noted, so each entry is one accepted order: the song
  // before the expiry, the waltz after it.
  expect(started).toEqual(['Write a song', 'compose a waltz']);
  expect(onOpenJob).toHaveBeenCalledTimes(1);
});

test.each([
  [true, false, false],
  [false, true, false],
  [true, true, true],
])('with publishing on at the press: %s, and then: %s, a song is published: %s', async (...row) => {
  const [atPress, later, isPromised] = row;
  answerStarts();
  // The row becomes part of the user name, as in `lutrue,false,false`, so each case has an account
  // of its own.
  const { result } = await openStudio(`lu${row}`);
  await writeAutoPublish(atPress);
  await write(result, 'A song about a fox');
  await act(async () => {
    result.current.run.request(result.current.prompt.prompt, {});
    // Changed after the press but before the answer is dealt with. Publishing has to be on at both
    // moments for the promise to be made.
    await writeAutoPublish(later);
    await settle();
  });
  expect(hasPublishIntent('j1')).toBe(isPromised);
});

test.each([
  ['gwen', 0],
  ['uma', 20],
])('what is written while a text waits for its sign-in stays: %s, %i ms', async (user, takes) => {
  const { result, rerender } = await openStudio(user);
  await act(settle);
  await write(result, 'A song about a fox');
  server.responders.set('/v1/creation/music/jobs', () => {
    expireSession();
    return { status: 401 };
  });
  await generate(result);
  await rerender({ account: 'guest' });
  await pass(1_000);
  await write(result, 'A waltz');
  await pass(1_000);

  const started = answerStarts();
  // The second case gives the device a promise that takes 20 ms, so the sign-in is tried with a
  // slow device as well as with a ready one.
  device.busy = takes ? new Promise((done) => setTimeout(done, takes)) : null;
  await act(async () => signInAs(user));
  await rerender({ account: user });
  await pass(1_000);
  // The waiting text is sent on its own, while the newer one stays in the field and on the device.
  expect(started).toEqual(['A song about a fox']);
  expect([result.current.prompt.prompt, (await loadKeptPrompt()).text]).toEqual([
    'A waltz',
    'A waltz',
  ]);
});

test('several works are not begun with the credits for one', async () => {
  const { result } = await openStudio('hal');
  await act(settle);
  // The price is counted three times, so 2 falls short. An empty balance wouldn't do for this
  // test, as the check lets 0 through and leaves the decision to the server.
  jest.spyOn(walletStore, 'getState').mockReturnValue({ ...walletStore.get(), computeBalance: 2 });
  await write(result, 'Write a song; compose a waltz; make an intro');
  await generate(result);
  expect(server.received.some(({ path }) => path.endsWith('/music/jobs'))).toBe(false);
  expect(result.current.prompt.prompt).toContain('waltz');
});

test('a text that is handed over meets the one from the last visit, and asks', async () => {
  const first = await openStudio('dora');
  await act(settle);
  await write(first.result, 'My own song');
  await first.unmount();
  // Handed over while no studio is mounted, so the next one to open has to find both this text and
  // the kept one.
  openCreateStudio('visual', 'A fox');
  const { result } = await openStudio('dora');
  await act(settle);
  expect(result.current.prompt.prompt).toBe('My own song');
  // The offer waits with its category, and neither takes effect until the user agrees.
  expect(result.current.prompt.incoming).toMatchObject({ text: 'A fox', category: 'visual' });
  await act(async () => result.current.prompt.replaceDraft());
  expect([result.current.prompt.prompt, result.current.category.id]).toEqual(['A fox', 'visual']);
});

test('a text that stays keeps its kind, though the other one has opened the screen with its own', async () => {
  const first = await openStudio('iris');
  await act(settle);
  await write(first.result, 'My own song');
  await first.unmount();
  openCreateStudio('visual', 'A fox');
  const { result } = await openStudio('iris', '/create?category=visual');
  await act(settle);
  // Until the question is answered the category of the address shows; keeping the own text then
  // brings back `music`, the kind it was written under.
  expect(result.current.category.id).toBe('visual');
  await act(async () => result.current.keepDraft(''));
  expect([result.current.prompt.prompt, result.current.category.id]).toEqual([
    'My own song',
    'music',
  ]);
});

test('a text that comes back with its account belongs to the same draft as before, or to none', async () => {
  const { result, rerender } = await openStudio('gil');
  await act(settle);
  // Emptying the field in between moves the number on, so the last text has another one than the
  // first, and a number merely reset would be noticed.
  for (const text of ['A song from a draft', '', 'Another song']) await write(result, text);
  const { writing } = result.current.prompt;
  // As long as the quiet time before a text is saved, so the text is on the device before the
  // account changes.
  await pass(400);
  for (const account of ['hal', 'gil']) {
    await act(async () => signInAs(account));
    await rerender({ account });
    await act(settle);
  }
  expect(result.current.prompt).toMatchObject({ prompt: 'Another song', writing });
});

test('a guest’s text and its kind go along into the account, and no further', async () => {
  const { result, rerender } = await openStudio();
  await act(settle);
  await write(result, 'A song about a fox');
  await pass(400);
  await act(async () => signInAs('emil'));
  await rerender({ account: 'emil' });
  await act(settle);
  expect(result.current.prompt.prompt).toBe('A song about a fox');
  expect(result.current.category.id).toBe('music');
  // What the guest left has gone over to the first account. The second one finds an empty field
  // and `coding`, not `music`.
  await act(async () => signInAs('fay'));
  await rerender({ account: 'fay' });
  await act(settle);
  expect(result.current.prompt.prompt).toBe('');
  expect(result.current.category.id).toBe('coding');
});

test.each([
  ['the guest’s text', 'A song', 'A film', ['A song', 'music']],
  ['the account’s, when the guest has only chosen', '', 'A film', ['A film', 'video']],
  ['what the guest has chosen, when there is no text', '', '', ['', 'music']],
])('at a sign-in %s stays with its kind, on the screen and on the device', async (...row) => {
  const [name, guests, accounts, expected] = row;
  // The names differ in length, which gives each row its own account and its own stored values.
  const userId = `ivy${name.length}`;
  // As earlier releases kept them.
  device.values.set(`orvanta.create.prompt.u.${userId}`, JSON.stringify(accounts));
  device.values.set(`orvanta.create.lane.u.${userId}`, 'video');
  const { result, rerender, unmount } = await openStudio();
  await act(settle);
  if (guests) await write(result, guests);
  await pass(400);
  await act(async () => signInAs(userId));
  await rerender({ account: userId });
  await act(settle);
  const shown = ({ current }: Studio) => [current.prompt.prompt, current.category.id];
  expect(shown(result)).toEqual(expected);
  await unmount();
  // Opened without a category in the address, so the kind can't come from the link and must have
  // been kept.
  const again = await openStudio(userId, NO_CATEGORY);
  await act(settle);
  expect(shown(again.result)).toEqual(expected);
});

test('a text that gave way to a guest’s comes with its kind when the screen next opens and is empty', async () => {
  // Stored for the account beforehand. At the sign-in the guest's song takes the field and this
  // one waits behind it, with its category.
  const long = { text: 'A film about the north', category: 'video' };
  device.values.set('orvanta.create.prompt.u.kai', JSON.stringify(long));
  answerStarts();
  const { result, rerender, unmount } = await openStudio();
  await act(settle);
  await write(result, 'A song');
  await pass(400);
  await act(async () => signInAs('kai'));
  await rerender({ account: 'kai' });
  await act(settle);
  await generate(result);
  await pass(400);
  // Sending the song empties the field, but the waiting text doesn't jump in while the screen is
  // open.
  expect(result.current.prompt.prompt).toBe('');
  await unmount();

  // The first opening brings the waiting text and clears it; the second proves that it doesn't
  // come back again.
  for (const found of [long.text, '']) {
    const again = await openStudio('kai', NO_CATEGORY);
    await act(settle);
    expect(again.result.current.prompt.prompt).toBe(found);
    if (found) expect(again.result.current.category.id).toBe('video');
    await act(async () => again.result.current.prompt.clear());
    await again.unmount();
  }
});

test.each([
  ['still waits', 'A film', 'A film'],
  ['was sent from another tab meanwhile', '', ''],
])('what had given way and %s, when the user comes back to an empty field', async (...row) => {
  const [name, left, shown] = row;
  const userId = `yan${name.length}`;
  const key = `orvanta.create.prompt.u.${userId}`;
  // Writes straight to the device, as another tab would: one text for the field and one that has
  // given way.
  const keep = (text: string, waiting: string) =>
    device.values.set(key, JSON.stringify({ text, waiting: [{ text: waiting }] }));
  keep('A song', 'A film');
  const { result, rerender } = await openStudio(userId);
  // Focus is no prop, so the hook has to be rendered again before it can notice the change.
  const front = async (isFocused: boolean) => {
    mockIsFocused = isFocused;
    await rerender({ account: userId });
    await pass(100);
  };
  await act(settle);
  await act(async () => result.current.prompt.clear());
  await front(false);
  keep('', left);
  // Setting the value directly tells nobody, so the change is announced by hand while the screen
  // is out of focus.
  announceKvChange([key]);
  await front(true);
  expect(result.current.prompt.prompt).toBe(shown);
});

test('a text goes into the account with the kind that nobody had to choose', async () => {
  // The account's own earlier category. It would win if the guest's text arrived without a kind,
  // so the `coding` on show has to be saved along with the text.
  device.values.set('orvanta.create.lane.u.jo', 'video');
  const { result, rerender } = await openStudio(undefined, NO_CATEGORY);
  await act(settle);
  await write(result, 'A tip calculator');
  await pass(400);
  await act(async () => signInAs('jo'));
  await rerender({ account: 'jo' });
  await act(settle);
  expect([result.current.prompt.prompt, result.current.category.id]).toEqual([
    'A tip calculator',
    'coding',
  ]);
});
