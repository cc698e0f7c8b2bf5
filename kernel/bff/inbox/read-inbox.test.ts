/*
 * Runs `readInbox` against the fake server to pin down which wrappers are opened, which rows are
 * dropped and how fields are read. `itemsIn` signs in, sets the answer and returns the items or
 * 'failed', so a refused answer can be told from an empty list. The last test skips it to stay a
 * guest.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import type { InboxItem } from './inbox-item';
import { INBOX_PATH, readInbox } from './read-inbox';

/**
 * The given fields come last, so a case can replace even the id.
 */
const row = (fields: object = {}) => ({ id: 'm1', title: 'Hello', body: 'You', ...fields });

async function itemsIn(body: unknown): Promise<InboxItem[] | 'failed'> {
  // Without this the inbox would be empty for a guest, whatever the answer holds.
  signInAs('ana');
  server.answer(INBOX_PATH, body);
  const result = await readInbox();
  return result.ok ? result.value : 'failed';
}

// Two pairs are easy to confuse. `ok: true` commits the reader to `data`, so rows beside it are
// not used, while an unclaimed wrapper lets it fall back to them. A payment key anywhere inside a
// wrapping record fails the whole answer, but in a bare list it costs only its own row.
test.each([
  ['an empty list', { ok: true, data: { items: [] } }, []],
  ['a refusal', { ok: false, data: { items: [row()] } }, 'failed'],
  ['a refusal by its other name', { success: false, items: [row()] }, 'failed'],
  ['no list', { ok: true }, 'failed'],
  ['an unclaimed wrapper', { data: { notifications: [row()] } }, ['m1']],
  ['rows beside an empty wrapper', { data: {}, items: [row()] }, ['m1']],
  ['rows beside an accepted wrapper', { ok: true, data: {}, items: [row()] }, 'failed'],
  [
    'a payment deep in one row',
    { ok: true, data: [row({ of: { payment_id: 1 } }), row({ id: 'm2' })] },
    'failed',
  ],
  ['the same in a bare list', [row({ of: { payment_id: 1 } }), row({ id: 'm2' })], ['m2']],
  ['two rows of one id', [row(), row({ title: 'Again' })], ['m1']],
  ['a number for an id', [row({ id: 42 })], ['42']],
  [
    'ids that are none',
    [row({ id: -1 }), row({ id: 1.5 }), row({ id: 'a b' }), row({ id: ' m3 ' })],
    ['m3'],
  ],
  ['titles that are none', [row({ title: ' ' }), row({ title: 'x'.repeat(257) })], []],
])('%s', async (_, body, ids) => {
  const items = await itemsIn(body);
  expect(items === 'failed' ? items : items.map(({ id }) => id)).toEqual(ids);
});

test('more than fifty messages are cut, and the fields are read as they come', async () => {
  // Several fields come twice, the first unusable: the body of 5000 characters is over the limit
  // of 4096, so `content` is taken with its blanks; the null category yields to `type`, and the
  // blank `app_id` to `appId`. The time is in seconds.
  const full = row({
    body: 'x'.repeat(5000),
    content: ' Long ',
    created_at: 1_767_225_600,
    is_read: true,
    read: 'true',
    category: null,
    type: 'friend_request',
    app_id: ' ',
    appId: 'app_1',
  });
  const others = Array.from({ length: 60 }, (_, index) => row({ id: `n${index}` }));
  const items = await itemsIn([full, ...others]);
  // 61 rows were sent; the fake server ignores the limit, so the reader itself must cut them to
  // 50.
  expect(items).toHaveLength(50);
  expect(items[0]).toEqual({
    id: 'm1',
    category: 'interaction',
    title: 'Hello',
    body: ' Long ',
    createdAt: '2026-01-01T00:00:00.000Z',
    read: true,
    appId: 'app_1',
  });
  expect(server.received[0]?.path).toBe('/v1/inbox?limit=50');
});

test.each([
  ['Chatbot', 'agent'],
  ['group_bot', 'interaction'],
  ['SYSTEM', 'system'],
  [7, 'system'],
])('the category %s is shown under %s', async (category, shown) => {
  // `type` is always 'agent' here to show that a category, even the number 7, is not passed over
  // for it. "group_bot" fits both word patterns, and the one for people is tried first.
  expect(await itemsIn([row({ category, type: 'agent' })])).toMatchObject([{ category: shown }]);
});

// No sign-in here. The result is a success with an empty list, not a failure.
test('a guest has none, and the server is not asked', async () => {
  expect(await readInbox()).toEqual({ ok: true, value: [] });
  expect(server.received).toEqual([]);
});
