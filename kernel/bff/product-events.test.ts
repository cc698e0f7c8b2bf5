import { clearSession, writeSession } from '@/kernel/session/session-store';
import type { ProductEvent } from '@/kernel/telemetry/product-event';
import { postProductEvents } from './product-events';

const mockPost = jest.fn();

jest.mock('@/kernel/net/bff', () => ({ createBffHttp: () => ({ post: mockPost }) }));
jest.mock('@/kernel/session/session-storage', () => ({ saveSession: async () => true }));

const occurredAt = '2026-01-01T10:00:00.000Z';
const event: ProductEvent = { eventName: 'runtime_ready', occurredAt };
const answer = (data: unknown) => mockPost.mockResolvedValue({ ok: true, status: 200, data });

beforeEach(() => {
  writeSession({ kind: 'signed-in', token: 'a-long-enough-token', userId: 'ana' });
  mockPost.mockReset();
  answer({ ok: true, data: { accepted: 1, dropped: 0 } });
});

test('a field that breaks its rule is left out, an event without a time is not sent', async () => {
  await postProductEvents([
    { ...event, occurredAt: 'soon' },
    { ...event, appId: 'my app', requestId: ' r:1 ', durationMs: 90_000_000, reasonCode: 'é' },
    { ...event, appId: 'app_demo', durationMs: 840, result: 'success' },
  ]);
  const common = { event_name: 'runtime_ready', occurred_at: occurredAt };
  expect(mockPost.mock.calls[0].slice(0, 2)).toStrictEqual([
    '/api/v1/mobile/events',
    {
      events: [
        { ...common, request_id: 'r:1' },
        { ...common, app_id: 'app_demo', duration_ms: 840, result: 'success' },
      ],
    },
  ]);
});

test('one request carries twenty events at most', async () => {
  await postProductEvents(Array.from({ length: 25 }, () => event));
  expect(mockPost.mock.calls[0][1].events).toHaveLength(20);
});

test('nothing is sent for a guest, or without a valid event', async () => {
  expect(await postProductEvents([{ ...event, occurredAt: '' }])).toBeNull();
  clearSession();
  expect(await postProductEvents([event])).toBeNull();
  expect(mockPost).not.toHaveBeenCalled();
});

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
])('the answer %j gives the receipt %j', async (data, receipt) => {
  answer(data);
  expect(await postProductEvents([event])).toEqual(receipt);
});
