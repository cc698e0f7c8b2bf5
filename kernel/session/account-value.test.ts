/*
 * Drives an account value through sign-ins, sign-outs, failed reads, absences and a restart. In
 * most tests the reads stay open until the test answers them, so an account can change or a value
 * can be edited while a read is under way. Settling after each step lets the store's awaited
 * checks run before the test looks at the state or counts the open reads.
 */
import type { Result } from '@/kernel/net/result';
import { endApp, leaveFor } from '@/testing/fake-foreground';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { announceAccountLeaving } from './account-leaving';
import { createAccountValue } from './account-value';
import { clearSession } from './session-store';

const FAILED = { ok: false, failure: { reason: 'offline', status: 0, error: 'network' } } as const;

/** A store whose reads the test answers, in their order. */
function createStore() {
  // Resolvers of the reads still open, oldest first. Answering takes one off, so the length counts
  // the reads that nobody has answered yet.
  const answers: ((result: Result<string[]>) => void)[] = [];
  const store = createAccountValue<string[]>({
    read: () => new Promise((resolve) => answers.push(resolve)),
    guest: ['sample'],
    rereadAfterMs: 30_000,
    everyMs: 300_000,
  });
  return {
    ...store,
    waiting: () => answers.length,
    async answer(result: string[] | typeof FAILED) {
      answers.shift()?.(Array.isArray(result) ? { ok: true, value: result } : result);
      await settle();
    },
  };
}

test('a guest has what guests have, and the server is not asked', async () => {
  const store = createStore();
  // Null rather than the sample, because the store finds out who the user is only once something
  // loads or subscribes.
  expect(store.get().value).toBeNull();
  expect((await store.load()).value).toEqual(['sample']);
  expect(store.waiting()).toBe(0);
});

test("no account ever shows another one's value", async () => {
  const store = createStore();
  store.subscribe(() => {});
  signInAs('ana');
  await settle();
  expect(store.get()).toMatchObject({ value: null, reading: true });
  signInAs('ben');
  await settle();
  // This answers the read begun for ana after ben has signed in. The count of owner changes has
  // moved on by then, so the result is dropped and ben's value stays null.
  await store.answer(['of ana']);
  expect(store.get().value).toBeNull();
  await store.answer(['of ben']);
  expect(store.get()).toEqual({ value: ['of ben'], reading: false, failure: null });
  // The announcement already puts the guest's value in place and forgets the owner. Clearing the
  // session then finds a guest and shows the same state again.
  announceAccountLeaving();
  clearSession();
  expect(store.get().value).toEqual(['sample']);
});

test("an account that comes while another one's read still runs is read at once", async () => {
  const store = createStore();
  signInAs('ana');
  const leave = store.subscribe(() => {});
  await settle();
  leave();
  signInAs('ben');
  store.subscribe(() => {});
  await settle();
  // Reads are keyed by the owner's stay, so ben's starts beside ana's instead of joining it.
  expect(store.waiting()).toBe(2);
  await store.answer(['of ana']);
  expect(store.get()).toMatchObject({ value: null, reading: true });
  await store.answer(['of ben']);
  expect(store.get()).toMatchObject({ value: ['of ben'], reading: false });
});

test('what was read stays when a later read fails, and the failure is told until the next one', async () => {
  signInAs('ana');
  const store = createStore();
  store.subscribe(() => {});
  await settle();
  await store.answer(FAILED);
  expect(store.get()).toEqual({ value: null, reading: false, failure: FAILED.failure });
  // No force is needed here: a null value or a standing failure is enough to read again. The next
  // load has a known value and no failure, so it must force.
  void store.load();
  await settle();
  await store.answer(['read']);
  void store.load(true);
  await settle();
  await store.answer(FAILED);
  expect(store.get()).toEqual({ value: ['read'], reading: false, failure: FAILED.failure });
});

test('a change made while a read runs is in what the read brings', async () => {
  signInAs('ana');
  const store = createStore();
  store.subscribe(() => {});
  await settle();
  await store.answer(['a', 'b']);
  void store.load(true);
  await settle();
  // The change shows at once and is also noted for the running read. When that brings a, b and c,
  // the change is applied again and leaves b and c.
  store.change((rows) => rows.filter((row) => row !== 'a'));
  expect(store.get().value).toEqual(['b']);
  await store.answer(['a', 'b', 'c']);
  expect(store.get().value).toEqual(['b', 'c']);
});

test('it is read again after a long absence and now and then while somebody listens', async () => {
  signInAs('ana');
  const store = createStore();
  const leave = store.subscribe(() => {});
  await settle();
  await store.answer(['read']);
  leaveFor(29_000);
  await settle();
  expect(store.waiting()).toBe(0);
  // The limit itself counts: 29,000 ms away is too short, while 30,000 ms reaches rereadAfterMs
  // and reads.
  leaveFor(30_000);
  await settle();
  await store.answer(['read']);
  await jest.advanceTimersByTimeAsync(300_000);
  expect(store.waiting()).toBe(1);
  await store.answer(['read']);
  leave();
  await jest.advanceTimersByTimeAsync(900_000);
  leaveFor(900_000);
  await settle();
  expect(store.waiting()).toBe(0);
  // The value is known and has not failed, so this listener reads just because the return without
  // listeners marked the value as stale.
  store.subscribe(() => {});
  await settle();
  expect(store.waiting()).toBe(1);
});

test('a start with a stored session asks the server once', async () => {
  signInAs('ana');
  await settle();
  endApp();
  const started: typeof import('./account-value') = require('./account-value');
  const read = jest.fn(async () => ({ ok: true, value: 'read' }) as const);
  const store = started.createAccountValue({ read, guest: null });
  store.subscribe(() => {});
  await settle();
  await settle();
  expect(store.get().value).toBe('read');
  expect(read).toHaveBeenCalledTimes(1);
});
