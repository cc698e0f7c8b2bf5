/*
 * Tests the event queue through `track`, with the network call and the parked storage mocked, so
 * that batches, timing and parking can be read from the mocks' calls. Time is moved by hand with
 * Jest's timers. The queue's subscriptions and flags live in the module and outlast a single test,
 * so the setup before each test has to empty the queue.
 */
import { postProductEvents } from '@/kernel/bff/product-events';
import { clearSession } from '@/kernel/session/session-store';
import { leaveFor, tellAppState } from '@/testing/fake-foreground';
import { signInAs } from '@/testing/sign-in-as';
import { parkProductEvents, takeParkedEvents } from './parked-events';
import type { ProductEvent } from './product-event';
import { resetTelemetry, setTelemetry, track } from './track';

jest.mock('./parked-events', () => ({
  parkProductEvents: jest.fn(async () => undefined),
  takeParkedEvents: jest.fn(async () => []),
}));
jest.mock('@/kernel/bff/product-events', () => ({
  EVENTS_BATCH_MAX: 20,
  postProductEvents: jest.fn(async () => null),
}));

const post = jest.mocked(postProductEvents);
const park = jest.mocked(parkProductEvents);
const take = jest.mocked(takeParkedEvents);

const idsOf = (events: ProductEvent[] = []) => events.map(({ appId }) => appId);
const sentIds = () => post.mock.calls.map(([events]) => idsOf(events));
const open = (appId: string) => track('open_app', { appId });
const openMany = (count: number) => {
  for (let index = 0; index < count; index += 1) open(`${index}`);
};
const parked = (appId: string): ProductEvent => ({
  eventName: 'runtime_ready',
  occurredAt: new Date().toISOString(),
  appId,
});

// The order matters: signing in can make a queue that is already bound take parked events. That
// has to finish before the queue is emptied and the recorded calls are cleared. Clearing keeps the
// mocks' default implementations.
beforeEach(async () => {
  signInAs('ana');
  await jest.runAllTimersAsync();
  resetTelemetry();
  jest.clearAllMocks();
});

test('a burst goes out together four seconds after its first event', async () => {
  open('a');
  await jest.advanceTimersByTimeAsync(3000);
  open('b');
  track('locale_set', { locale: 'fr' });
  // 3000 + 999 ms is one short of the four seconds counted from "a"; "b" did not start the wait
  // again.
  await jest.advanceTimersByTimeAsync(999);
  expect(post).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  // An event without an app would show up here as undefined, so this also proves that `locale_set`
  // was not sent.
  expect(sentIds()).toEqual([['a', 'b']]);
});

test('twenty events go at once; what comes meanwhile waits for the next batch, sixty at most', async () => {
  let answer = () => {};
  // Holds the first post open until `answer` is called, so that the next events arrive while a
  // batch is on its way.
  post.mockImplementationOnce(() => new Promise((done) => (answer = () => done(null))));
  openMany(20);
  expect(sentIds()[0]).toHaveLength(20);
  openMany(61);
  expect(post).toHaveBeenCalledTimes(1);
  answer();
  await jest.runAllTimersAsync();
  // Of the 61 events that came meanwhile, 60 were kept, which makes three more batches of 20. The
  // one dropped was the oldest, "0", so the second batch starts with "1".
  expect(sentIds().map((ids) => ids.length)).toEqual([20, 20, 20, 20]);
  expect(sentIds()[1]?.[0]).toBe('1');
});

test('on leaving, what is queued is parked, and comes back ahead of what is new', async () => {
  open('a');
  tellAppState('background');
  expect(idsOf(park.mock.calls[0]?.[0])).toEqual(['a']);
  await jest.runAllTimersAsync();
  expect(post).not.toHaveBeenCalled();

  // Must be set before the app turns active, since the return asks for the parked events at once.
  take.mockResolvedValueOnce([parked('a')]);
  tellAppState('active');
  open('b');
  await jest.runAllTimersAsync();
  expect(sentIds()).toEqual([['a', 'b']]);
});

test('a guest leaves the parked events where they are; signing in takes them', async () => {
  // The first event makes the queue subscribe to the app's signals. Without it, this test run
  // alone would have nothing listening for the return or the sign-in.
  open('binds the queue');
  resetTelemetry();
  clearSession();
  await jest.runAllTimersAsync();
  take.mockClear();
  leaveFor(1_000);
  expect(take).not.toHaveBeenCalled();
  take.mockResolvedValueOnce([parked('kept')]);
  signInAs('ben');
  await jest.runAllTimersAsync();
  expect(sentIds()).toEqual([['kept']]);
});

test('another sink takes over with an empty queue, and its faults stay its own', async () => {
  open('a');
  setTelemetry({
    track: () => {
      throw new Error('sink');
    },
  });
  expect(() => open('b')).not.toThrow();
  await jest.runAllTimersAsync();
  expect(post).not.toHaveBeenCalled();
});
