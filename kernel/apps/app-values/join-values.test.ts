/*
 * Joins a value from three versions: what the account holds, what this device started from, and
 * what it made of that. The first table joins rows with ids, the second takes lists and records of
 * other kinds, and the last test joins a whole state of named lists. The short words are turned
 * into rows on both sides of the comparison, so order counts as well as content.
 */
import { joinValues } from './join-values';

const rows = (words: string) => words.split(' ').filter(Boolean).map(row);
/** "b2" is the row "b" in its second version. */
const row = (word: string) => ({ id: word[0], version: word.slice(1) });

// After the title come account, before, own and result. In the moved-row case own is c a b, and y
// follows c in the account, so it goes in right behind c: c y a b.
test.each<[string, string, string, string, string]>([
  ['both add', 'a b y', 'a b', 'a b x', 'a b y x'],
  ['both add at the top', 'y a b', 'a b', 'x a b', 'y x a b'],
  ['each changes another row', 'a2 b c', 'a b c', 'a b c2', 'a2 b c2'],
  ['each deletes another row', 'b c', 'a b c', 'a b', 'b'],
  ['one deletes what the other has changed', 'b', 'a b', 'a2 b', 'a2 b'],
  ['both change one row', 'a2', 'a', 'a3', 'a3'],
  ['this one has moved a row', 'a b c y', 'a b c', 'c a b', 'c y a b'],
  ['this one has never seen the account', 'a b2', '', 'b x', 'a b x'],
])('two devices: %s', (_, account, before, own, joined) => {
  expect(joinValues(rows(account), rows(before), rows(own))).toEqual(rows(joined));
});

// The repeated '' keeps the first board from being joined entry by entry, and numbers do the same
// for the second.
test.each<[string, unknown, unknown, unknown, unknown]>([
  ['rows without ids', [{ n: 1 }, { n: 2 }], [{ n: 1 }], [{ n: 1 }, { n: 3 }], [1, 2, 3]],
  ['texts', ['a', 'b'], ['a'], ['c'], ['b', 'c']],
  ['a board, whose places mean something', ['x', '', ''], ['', '', ''], ['', 'o', ''], null],
  [
    'two versions of a game',
    { board: [1, 0], turn: 'b' },
    { board: [0, 0], turn: 'a' },
    { board: [0, 2], turn: 'a' },
    null,
  ],
  ['a text', 'theirs', '', 'ours', null],
])('%s: null stands for the device’s own', (_, account, before, own, expected) => {
  const joined = joinValues(account, before, own);
  const plain = Array.isArray(joined) ? joined.map((one) => one?.n ?? one) : joined;
  expect(plain).toEqual(expected ?? own);
});

// The account names "tags", own names "tasks": items must end as the joined a b c, not as t.
test('of lists below their names none is lost, and the one named last is the one that was changed', () => {
  const state = (entity: string, entities: Record<string, object[]>) => ({
    entity,
    items: entities[entity],
    entities,
  });
  const account = state('tags', { tasks: rows('a b'), tags: rows('t') });
  const own = state('tasks', { tasks: rows('a c') });
  expect(joinValues(account, state('tasks', { tasks: rows('a') }), own)).toEqual(
    state('tasks', { tasks: rows('a b c'), tags: rows('t') }),
  );
});
