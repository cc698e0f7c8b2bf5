/*
 * Checks what is sent to the events path and how the answer is read. A signed-in user and a good
 * answer are set up before each test, and single tests then replace one or the other. Events go in
 * as the app records them and are compared with the body that the fake server received.
 */
import { clearSession } from '@/kernel/session/session-store';
import type { ProductEvent } from '@/kernel/telemetry/product-event';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { EVENTS_PATH, postProductEvents } from './product-events';

const occurredAt = '2026-01-01T10:00:00.000Z';
const event: ProductEvent = { eventName: 'runtime_ready', occurredAt };

beforeEach(() => {
  signInAs('ana');
  server.answer(EVENTS_PATH, { ok: true, data: { accepted: 1, dropped: 0 } });
});

test('a field that breaks its rule is left out, an event without a time is not sent', async () => {
  // The first event is lost for its time. The second stays but loses three fields: the space in
  // the app id, a duration above 86,400,000 ms (one day) and the accented letter each break a
  // rule. Its request id is only trimmed.
  await postProductEvents([
    { ...event, occurredAt: 'soon' },
    { ...event, appId: 'my app', requestId: ' r:1 ', durationMs: 90_000_000, reasonCode: 'é' },
    { ...event, appId: 'app_demo', durationMs: 840, result: 'success' },
  ]);
  const common = { event_name: 'runtime_ready', occurred_at: occurredAt };
  expect(server.received[0]?.body).toStrictEqual({
    events: [
      { ...common, request_id: 'r:1' },
      { ...common, app_id: 'app_demo', duration_ms: 840, result: 'success' },
    ],
  });
});

test('one request carries twenty events at most', async () => {
  await postProductEvents(Array.from({ length: 25 }, () => event));
  // Of the 25 events the last five are not put into a second request.
  expect(server.received[0]?.body).toHaveProperty('events.length', 20);
});

test('nothing is sent for a guest, or without a valid event', async () => {
  expect(await postProductEvents([{ ...event, occurredAt: '' }])).toBeNull();
  // The first call had a user but no valid event; from here on it is the other way round.
  clearSession();
  expect(await postProductEvents([event])).toBeNull();
  expect(server.received).toEqual([]);
});

// The receipt is read with or without an envelope. It needs both counts, neither below zero, and
// an envelope that reports failure voids counts that would be fine by themselves.
test.each([
  [
    { ok: true, data: { accepted: 2, dropped: 1 } },
    { accepted: 2, dropped: 1 },
  ],
  [
    { accepted: 2, dropped: 0 },
    { accepted: 2, dropped: 0 },
  ],
  [{ ok: true, data: { accepted: 3 } }, null],
  [{ ok: true, data: { accepted: -1, dropped: 0 } }, null],
  [{ success: false, accepted: 2, dropped: 0 }, null],
  ['done', null],
])('the answer %j gives the receipt %j', async (body, receipt) => {
  // Replaces the answer that was set up before the test.
  server.answer(EVENTS_PATH, body);
  expect(await postProductEvents([event])).toEqual(receipt);
});
