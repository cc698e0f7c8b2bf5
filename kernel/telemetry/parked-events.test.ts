/*
 * Tests how events are parked on the device and taken back, against a fake device whose stored
 * values can be set and whose operations can be made to fail. The cases cover the limits on number
 * and age, overlapping calls, refused reads and removals, and damaged text.
 */
import { device } from '@/testing/fake-device';
import { parkProductEvents, takeParkedEvents } from './parked-events';
import type { ProductEvent } from './product-event';

const KEY = 'orvanta.telemetry.parked';
const HOUR_MS = 3_600_000;

function event(appId: string, hoursAgo = 0): ProductEvent {
  const occurredAt = new Date(Date.now() - hoursAgo * HOUR_MS).toISOString();
  return { eventName: 'runtime_ready', occurredAt, appId };
}

const events = (count: number, name: string) =>
  Array.from({ length: count }, (_, index) => event(`${name}${index}`));

const takenIds = async () => (await takeParkedEvents()).map(({ appId }) => appId);

test('parked events come back once, the newest sixty, none older than a day', async () => {
  await parkProductEvents([event('stale', 25), ...events(50, 'a')]);
  await parkProductEvents(events(20, 'b'));
  const taken = await takenIds();
  expect(taken).toHaveLength(60);
  // The second park drops the stale event by its age, then joins 50 and 20 events and keeps the
  // last 60, so "a0" to "a9" are gone.
  expect([taken[0], taken.at(-1)]).toEqual(['a10', 'b19']);
  expect(await takenIds()).toEqual([]);
});

test('a park and a take that overlap lose and repeat nothing', async () => {
  await parkProductEvents([event('a')]);
  const results = await Promise.all([
    parkProductEvents([event('b')]),
    takenIds(),
    parkProductEvents([event('c')]),
    takenIds(),
  ]);
  // The calls run in the order they were made, though none waits for the one before: the first
  // take sees "a" and "b", and "c" is parked only after it.
  expect([results[1], results[3]]).toEqual([['a', 'b'], ['c']]);
});

test('what the device does not let go of is handed out by a later take', async () => {
  await parkProductEvents([event('a')]);
  device.refuses = (operation) => operation === 'remove';
  expect(await takenIds()).toEqual([]);
  device.refuses = () => false;
  expect(await takenIds()).toEqual(['a']);
});

test('a failed read never costs the events that are stored', async () => {
  const parked = JSON.stringify([event('earlier')]);
  device.values.set(KEY, parked);
  device.refuses = (operation) => operation === 'read';
  await parkProductEvents([event('now')]);
  // Compares the raw text: had the failed read passed for an empty store, "now" would have
  // replaced "earlier".
  expect(device.values.get(KEY)).toBe(parked);
});

// In turn: JSON that is not a list, text that does not parse, and a list whose entries are no
// known events.
test.each(['{}', 'no json', '[1, {"eventName": "unknown", "occurredAt": "2026-01-01"}]'])(
  'damaged text gives no events and is cleared: %s',
  async (text) => {
    device.values.set(KEY, text);
    expect(await takenIds()).toEqual([]);
    expect(device.values.has(KEY)).toBe(false);
  },
);
