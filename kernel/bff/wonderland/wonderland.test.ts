/*
 * Runs the calls for the board, the comments and following against a fake server, so that the
 * request, the envelope and the rules for rows are tested together. `leader` and `comment` build a
 * good row, and a case passes in what should differ from it.
 */
import { server } from '@/testing/fake-server';
import {
  fetchWonderBoard,
  fetchWonderComments,
  postWonderFollow,
  WONDER_BOARD_PATH,
  WONDER_COMMENTS_PATH,
} from './wonderland';

const leader = (changes: object = {}) => ({
  id: 'u-mira',
  rank: 1,
  handle: 'Mira',
  initial: 'M',
  avatar_colors: ['#8B7CFF', '#22D3EE'],
  earnings: 12,
  ...changes,
});
const comment = (changes: object = {}) => ({
  id: 'c-1',
  author: 'Jonas',
  time: '5 min ago',
  body: 'Good morning',
  accent: 'mint',
  likes: 12,
  ...changes,
});

/**
 * With `wrap` false the page goes out without its envelope; both forms have to be read.
 */
async function readBoard(page: object, wrap = true) {
  server.answer(WONDER_BOARD_PATH, wrap ? { ok: true, data: page } : page);
  return fetchWonderBoard();
}

async function readComments(...rows: object[]) {
  server.answer(WONDER_COMMENTS_PATH, { ok: true, data: { items: rows } });
  return (await fetchWonderComments())?.comments ?? null;
}

// These rules concern the page, so good rows do not save it. The count is compared with the rows
// as they came: 1 for two rows is refused, although one of the two is good.
test.each<[string, object]>([
  ['a list in place of the page', [leader()]],
  ['more than 20', { leaders: Array.from({ length: 21 }, (_, at) => leader({ rank: at + 1 })) }],
  ['none', { leaders: [] }],
  ['a count of the good ones alone', { leaders: [leader(), {}], count: 1 }],
  ['no count under its name', { leaders: [leader()], count: null }],
  ['a payment key', { leaders: [leader()], tokenPrice: 1 }],
  ['a rank beside the list', { leaders: [leader()], rank: 1 }],
  ['a time as a number', { leaders: [leader()], fetched_at: 1_767_323_045 }],
  ['no good row', { leaders: [leader({ rank: 21 })] }],
])('a board with %s is refused whole', async (_, page) => {
  expect(await readBoard(page)).toBeNull();
});

test('of a board the good rows stay in their order, and of two with one rank the first', async () => {
  // Eight rows go in and three come out. The blank handle gives way to `username`. Dropped are the
  // second row of rank 2, the one with a blank colour, the one with a wallet key, the sample and
  // the handle "Offline". The text 'true' does not mark a sample, so the last row stays.
  const leaders = [
    leader({ rank: '5', earnings: '12.5', username: 'm', handle: ' ' }),
    leader({ id: 'second', rank: 2 }),
    leader({ id: 'again', rank: 2 }),
    leader({ rank: 3, avatar_colors: ['#fff', ' '] }),
    leader({ rank: 4, walletId: 'w' }),
    leader({ rank: 6, is_seed_fixture: true }),
    leader({ rank: 7, handle: 'Offline' }),
    leader({
      id: 'last',
      rank: 8,
      is_seed_fixture: 'true',
      avatar_colors: null,
      avatarColors: ['a', 'b'],
    }),
  ];
  const page = await readBoard(
    { leaders, count: '8', fetched_at: null, fetchedAt: '2026-01-02T03:04:05Z' },
    false,
  );
  expect(page).toMatchObject({ count: 3, fetchedAt: '2026-01-02T03:04:05.000Z' });
  expect(page?.leaders.map(({ id, rank }) => [id, rank])).toEqual([
    ['u-mira', 5],
    ['second', 2],
    ['last', 8],
  ]);
  expect(page?.leaders[0]).toMatchObject({ handle: 'm', earnings: 12.5 });
});

// A value that cannot be used passes the turn to the next key: likes of '-1' are out of range, so
// `like_count` gives 4. The accent has to match exactly, so ' mint' fails, and `bodyKey` drops its
// row by being there, even as null.
test('a comment takes the first value that can be shown, and is dropped without one', async () => {
  expect(
    await readComments(
      comment({ author: 7, user: { handle: '', name: 'Ana' }, likes: '-1', like_count: 4 }),
      comment({ id: 'c-2', likes: 0 }),
      comment({ id: 'c-2', body: 'again' }),
      comment({ id: 'c-3', accent: ' mint' }),
      comment({ id: 'c-4', bodyKey: null }),
    ),
  ).toEqual([comment({ author: 'Ana', likes: 4 }), comment({ id: 'c-2', likes: 0 })]);
  expect(await readComments()).toBeNull();
});

test('an id is one part of the path, and a blank one asks nothing', async () => {
  server.answer('/api/v1/wonder/users/a%2Fb%20c/follow', { ok: true });
  expect(await postWonderFollow(' a/b c ', true)).toBe(true);
  expect(server.received.at(-1)).toMatchObject({ method: 'POST', body: { follow: true } });
  expect(await postWonderFollow('unknown', true)).toBe(false);
  expect(await postWonderFollow(' ', false)).toBe(false);
  // Three calls after the first expectation would be wrong: 'a/b c' and 'unknown' went out, the
  // blank id did not.
  expect(server.received).toHaveLength(2);
});
