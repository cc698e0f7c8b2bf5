/*
 * Checks the readers that take fields out of records from a server. One table puts a single value
 * under one key and names the reader and the result; the tests after it cover sources that are no
 * records, several keys for one field, lists, and records cleared of empty fields.
 */
import {
  addressOf,
  fieldOf,
  firstOf,
  flagOf,
  idOf,
  isoTimeOf,
  listOf,
  numberOf,
  oneOf,
  recordOf,
  textOf,
  timeOf,
  withoutNone,
} from './fields';
import { asTextOrWrong } from './values';

type Read = (record: unknown, key: string) => unknown;

/**
 * `satisfies` checks the signatures but keeps the exact names, so the table below accepts no
 * reader that isn't listed here.
 */
const READERS = {
  text: textOf,
  upTo3: (record, key) => textOf(record, key, { max: 3 }),
  // The emoji takes two UTF-16 units, so a cut of 'ab🙂' at three would split it; 'ab' is expected
  // instead.
  cutTo3: (record, key) => textOf(record, key, { max: 3, cut: true }),
  id: idOf,
  // Only whole numbers that are held exactly become ids: 7 gives '7', while 1.5 and 2 ** 53 give
  // null.
  anyId: (record, key) => idOf(record, key, { fromNumber: true }),
  number: numberOf,
  share: (record, key) => numberOf(record, key, { min: 0, max: 1 }),
  count: (record, key) => numberOf(record, key, { min: 0, whole: true }),
  amount: (record, key) => numberOf(record, key, { fromText: true }),
  flag: flagOf,
  kind: (record, key) => oneOf(record, key, ['song', 'film']),
  record: recordOf,
  address: addressOf,
  time: timeOf,
  isoTime: isoTimeOf,
} satisfies Record<string, Read>;

/**
 * The month counts from 0, so this is January. The table also passes it divided by 1000, and a
 * time in seconds must come out as the same milliseconds.
 */
const NOON = Date.UTC(2026, 0, 1, 12);
const NOON_TEXT = '2026-01-01T12:00:00.000Z';

test.each<[keyof typeof READERS, unknown, unknown]>([
  ['text', ' Hello ', 'Hello'],
  ['text', '  ', null],
  ['text', 5, null],
  ['text', null, null],
  ['upTo3', ' abc ', 'abc'],
  ['upTo3', 'abcd', null],
  ['cutTo3', ' abcd', 'abc'],
  ['cutTo3', 'ab🙂', 'ab'],
  ['cutTo3', ' ', null],
  ['id', ' a.b:c-1 ', 'a.b:c-1'],
  ['id', 'a b', null],
  ['id', 'x'.repeat(129), null],
  ['id', 7, null],
  ['anyId', 7, '7'],
  ['anyId', 'x', 'x'],
  ['anyId', 1.5, null],
  ['anyId', 2 ** 53, null],
  ['number', -1.5, -1.5],
  ['number', '5', null],
  ['number', Number.NaN, null],
  ['share', 0, 0],
  ['share', 1.1, null],
  ['share', -0.1, null],
  ['count', 3, 3],
  ['count', 3.5, null],
  ['amount', ' 12.5 ', 12.5],
  ['amount', 3, 3],
  ['amount', '12 €', null],
  ['amount', '', null],
  ['amount', true, null],
  ['flag', true, true],
  ['flag', 'true', false],
  ['flag', 1, false],
  ['kind', ' song ', 'song'],
  ['kind', 'Song', null],
  ['record', { a: 1 }, { a: 1 }],
  ['record', [], null],
  ['address', 'https://a.example/b', 'https://a.example/b'],
  ['address', '//a.example/b', null],
  ['time', NOON_TEXT, NOON],
  ['time', NOON, NOON],
  ['time', NOON / 1000, NOON],
  ['time', 'soon 1', null],
  ['time', 0, null],
  ['time', 9e15, null],
  ['isoTime', ' 2026-01-01 ', '2026-01-01'],
  ['isoTime', NOON / 1000, NOON_TEXT],
  ['isoTime', '2026-13-45', null],
  ['isoTime', '2026-01-01T25:00Z', null],
  ['isoTime', '2026-01-01T12:30:59.123456+0530', '2026-01-01T12:30:59.123456+0530'],
])('the %s of %j is %j', (reader, value, expected) => {
  expect(READERS[reader]({ field: value }, 'field')).toEqual(expected);
});

test.each(Object.entries(READERS))('no record has no %s', (_, read) => {
  // A string does have a `length`, but it is no record, so nothing may be read from it. `|| null`
  // is there for flagOf, which answers false where the others answer null.
  expect(read('text', 'length') || null).toBeNull();
  expect(read(null, 'field') || null).toBeNull();
});

test('of several names the first with a readable value counts, or the first with any', () => {
  const row = { media_url: null, mediaUrl: 5, cover: ' c ' };
  const keys = ['media_url', 'mediaUrl', 'cover'];
  expect(textOf(row, keys)).toBe('c');
  // The 5 is no text, so textOf went on to 'cover'; firstOf skips only the null and stops at the
  // 5.
  expect(firstOf(row, keys)).toBe(5);
  expect(fieldOf(row, keys, (value) => (typeof value === 'number' ? -value : null))).toBe(-5);
});

test('a list keeps its readable rows, each once, up to the most', () => {
  const readRow = (row: unknown, index: number) => {
    const id = idOf(row, 'id');
    return id ? { id, index } : null;
  };
  const rows = [{ id: 'a' }, null, { id: 'a' }, { id: 'b' }, { id: 'c' }];
  // Without `as const` the type of `unique` would widen to string, which listOf doesn't accept as
  // a key of the row.
  const rules = { max: 2, unique: 'id' } as const;
  const kept = [
    { id: 'a', index: 0 },
    { id: 'b', index: 3 },
  ];
  // `items` is no list, so `notes` is read. The index counts the source rows, skipped ones
  // included, which gives 'b' 3; with two rows kept, 'c' is never read.
  expect(listOf({ items: {}, notes: rows }, ['items', 'notes'], readRow, rules)).toEqual(kept);
  expect(listOf(rows, 'items', readRow, rules)).toEqual(kept);
  expect(listOf({ items: [] }, 'items', readRow)).toEqual([]);
  // An empty list gives [], and null is kept for the case that there is no list.
  expect(listOf({ items: 'a' }, 'items', readRow)).toBeNull();
});

test('a record without what it does not hold', () => {
  // toStrictEqual is needed here: toEqual would also pass if `cover` were still present as
  // undefined.
  expect(withoutNone({ id: 'a', n: 0, note: null, cover: undefined })).toStrictEqual({
    id: 'a',
    n: 0,
  });
});

test('a wrong text is told from none', () => {
  // Null means that there is no text, undefined that the value is wrong: 5 is no text, and 'abcd'
  // exceeds the limit of 3.
  expect([null, ' ', ' a ', 5, 'abcd'].map((value) => asTextOrWrong(value, 3))).toEqual([
    null,
    null,
    'a',
    undefined,
    undefined,
  ]);
});
