/*
 * Runs both capability fetchers against a fake server and checks what they make of its answers and
 * of the caller's own input. The first table feeds in whole bodies and expects either the page or
 * null, because one fault voids the entire page. The second table looks at the request that was
 * recorded, since a query that makes no sense must end before one is sent.
 */
import { server } from '@/testing/fake-server';
import {
  CAPABILITIES_PATH,
  type CapabilityQuery,
  fetchCapabilities,
  fetchCapability,
} from './capabilities';

const one = { envelope: { id: 'cap.research' } };
const empty = { items: [], count: 0 };

test.each<[string, object, object | null]>([
  [
    'a page',
    { ok: true, data: { items: [one], count: 1, fetched_at: 'now' } },
    { items: [one], count: 1, fetchedAt: 'now' },
  ],
  [
    'a bare page',
    { items: [{ envelope: null }], count: 1 },
    { items: [{ envelope: null }], count: 1 },
  ],
  ['the last page', { data: { ...empty, next_cursor: null } }, { ...empty, nextCursor: null }],
  ['nothing, but more of it', { data: { ...empty, next_cursor: 'c2' } }, null],
  ['a wrong count', { items: [one], count: 2 }, null],
  ['a count as text', { items: [one], count: '1' }, null],
  ['an unclear claim', { ok: 'yes', data: empty }, null],
  ['one bad item', { items: [one, { id: 'x' }], count: 2 }, null],
  ['an item with an error', { items: [{ ...one, error: 'gone' }], count: 1 }, null],
  [
    'a registry without a source',
    { data: { ...empty, code: 'CAPABILITY_REGISTRY_UNCONFIGURED' } },
    null,
  ],
  ['an empty time', { ...empty, fetched_at: '' }, null],
])('%s', async (_, body, page) => {
  server.answer(CAPABILITIES_PATH, body);
  expect(await fetchCapabilities()).toEqual(page);
});

test.each<[CapabilityQuery, string | undefined]>([
  [{}, ''],
  [{ cursor: '', limit: 100 }, '?limit=100'],
  [{ availabilityStatus: 'degraded', risk: 'safe' }, '?risk=safe&availability_status=degraded'],
  [{ limit: 2.5 }, undefined],
  [{ limit: 101 }, undefined],
  [{ cursor: 'a\n' }, undefined],
])('the query %j', async (query, search) => {
  server.answer(CAPABILITIES_PATH, empty);
  const page = await fetchCapabilities(query);
  // Without a request `received[0]` is missing and the chain yields undefined, which is what a
  // refused query expects. An empty text means that the bare path was asked.
  expect([page !== null, server.received[0]?.path.slice(CAPABILITIES_PATH.length)]).toEqual([
    search !== undefined,
    search,
  ]);
});

test('one capability comes by its id, if it is one', async () => {
  server.answer(`${CAPABILITIES_PATH}/a%3Ab`, { ok: true, data: one });
  expect(await fetchCapability('a:b')).toEqual(one);
  expect(await fetchCapability('.b')).toBeNull();
  // `.b` starts with a dot, which the id pattern refuses, so the first call alone reaches the
  // server.
  expect(server.received).toHaveLength(1);
});
