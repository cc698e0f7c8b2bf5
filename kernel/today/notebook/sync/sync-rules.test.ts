/*
 * Pins down what a row still has to tell the workspace, and what becomes of the device's rows when
 * they meet what the workspace has. Three tables feed plain rows to `waysToSend`, `joinRow` and
 * `joinRead`, and each case is a tuple that starts with its name. Nothing is sent or stored: the
 * workspace's side is built with the same helpers as the device's. Joined rows are compared as
 * short strings, so a failing case shows at once which text was kept, lost or split off.
 */
import { joinRead } from './join-read';
import { joinRow } from './join-row';
import { createIsOne } from './shown-rows';
import { asNewRow, type SentWords, type SyncedRow, type Words, waysToSend } from './synced-row';

const words = (title: string, body: string): Words => ({ title, body });
/**
 * Words that went out without an answer yet. All of them carry the request r1, so the `heard:
 * 'r2'` in the last table stands for a different request.
 */
const sent = (title: string, body: string): SentWords => ({ title, body, request: 'r1' });
/**
 * The id w1 is one that the workspace knows. Cases that need a draft pass `id: 'note_1'` in
 * `more`, which is spread last and so wins.
 */
const row = (title: string, body: string, more: Partial<SyncedRow> = {}): SyncedRow => ({
  ...{ id: 'w1', title, body },
  ...more,
});
const RULES = {
  // The workspace's fields win, and fields that only the device's row has stay on it.
  rowOf: (there: SyncedRow, own?: SyncedRow) => ({ ...own, ...there }),
  isOne: createIsOne<SyncedRow>(() => true),
  // New rows go behind the held ones. The expected lists rely on it: a kept note_1 comes before a
  // w1 that has just been read.
  place: (held: readonly SyncedRow[], added: readonly SyncedRow[]) => [...held, ...added],
};
const saysOf = ({ title, body }: Words) => `${title}|${body}`;

// An unknown state counts as unsent. A row with `done: false` whose `told` has no `done` still
// gives a tick, which is how a row looks while its tick is out. Likewise, words that were changed
// back from A|b to A|a must go out again, because the A|b in `sent` may still arrive.
test.each<[string, SyncedRow, string[]]>([
  ['what the workspace has', row('A', 'a'), []],
  ['a new one', row('A', 'a', { id: 'note_1' }), ['post']],
  ['changed words', row('A', 'b', { told: words('A', 'a') }), ['reword']],
  [
    'words that were changed back, while others are out',
    row('A', 'a', { sent: [sent('A', 'b')] }),
    ['reword'],
  ],
  ['a tick', row('A', 'a', { done: true, told: { ...words('A', 'a'), done: false } }), ['tick']],
  ['a tick that may have arrived', row('A', 'a', { done: false, told: words('A', 'a') }), ['tick']],
  [
    'both',
    row('B', 'a', { done: true, told: { ...words('A', 'a'), done: false } }),
    ['reword', 'tick'],
  ],
  ['a deleted one', row('A', 'b', { told: words('A', 'a'), gone: 'here' }), ['remove']],
])('%s: %j is told by %j', (_, held, ways) => {
  // The order counts as well, since sending goes through the ways one after the other. A deleted
  // row gives only `remove`, even if its words were changed too.
  expect(waysToSend(held)).toEqual(ways);
});

/** What stands here and was told, what went out without an answer, what the workspace has now; and what becomes of it. */
test.each<[string, SyncedRow, Words, string[], boolean]>([
  ['changed elsewhere', row('A', 'a'), words('B', 'b'), ['B|b'], false],
  [
    'each field for itself',
    row('A', 'b', { told: words('A', 'a') }),
    words('B', 'a'),
    ['B|b'],
    true,
  ],
  [
    'another text there, and this one never sent',
    row('A', 'b', { told: words('A', 'a') }),
    words('A', 'c'),
    ['A|c', 'A|b'],
    false,
  ],
  [
    'another text there, and each has made a title of its own',
    row('Order', 'Order balloons', { told: words('Buy', 'Buy figs') }),
    words('Buy', 'Buy figs and tea'),
    ['Buy|Buy figs and tea', 'Order|Order balloons'],
    false,
  ],
  [
    'a title there, and here another text without one',
    row('Order balloons', 'Order balloons', { told: words('Buy figs', 'Buy figs') }),
    words('Groceries', 'Buy figs'),
    ['Groceries|Order balloons'],
    true,
  ],
  [
    'a line break',
    row('A', 'b\nc', { told: words('A', 'b c') }),
    words('A', 'b c'),
    ['A|b\nc'],
    true,
  ],
  [
    'not arrived',
    row('A', 'b', { told: words('A', 'a'), sent: [sent('A', 'b')] }),
    words('A', 'a'),
    ['A|b'],
    true,
  ],
  [
    'arrived',
    row('A', 'b', { told: words('A', 'a'), sent: [sent('A', 'b')] }),
    words('A', 'b'),
    ['A|b'],
    false,
  ],
  [
    'an earlier one arrived',
    row('A', 'c', { told: words('A', 'a'), sent: [sent('A', 'b'), sent('A', 'c')] }),
    words('A', 'b'),
    ['A|c'],
    true,
  ],
  [
    'arrived, and written on there',
    row('A', 'b', { told: words('A', 'a'), sent: [sent('A', 'b')] }),
    words('A', 'b and c'),
    ['A|b and c'],
    false,
  ],
  [
    'arrived, and changed in its midst there',
    row('A', 'Milk, eggs', { told: words('A', 'Milk'), sent: [sent('A', 'Milk, eggs')] }),
    words('A', 'Bread, eggs'),
    ['A|Bread, eggs'],
    false,
  ],
  [
    'not arrived, and another change there that has its words by chance',
    row('A', 'Call at 6', { told: words('A', 'Call at 5'), sent: [sent('A', 'Call at 6')] }),
    words('A', 'Call at 5 in room 6'),
    ['A|Call at 5 in room 6', 'A|Call at 6'],
    false,
  ],
  [
    'a beginning is no whole text',
    row('A', 'b', { isCut: true, told: words('A', 'a'), sent: [sent('A', 'b')] }),
    words('A', 'b and c'),
    ['A|b and c', 'A|b'],
    false,
  ],
  [
    'written on here',
    row('A', 'c', { told: words('A', 'a'), sent: [sent('A', 'b')] }),
    words('A', 'b'),
    ['A|c'],
    true,
  ],
  [
    'another text there',
    row('A', 'b', { told: words('A', 'a'), sent: [sent('A', 'b')] }),
    words('B', 'c'),
    ['B|c', 'A|b'],
    false,
  ],
  [
    'another title there',
    row('C', 'a', { told: words('A', 'a'), sent: [sent('C', 'a')] }),
    words('B', 'a'),
    ['B|a'],
    false,
  ],
  [
    'another title there, and this one never sent',
    row('D', 'a', { told: words('A', 'a'), sent: [sent('C', 'a')] }),
    words('B', 'a'),
    ['D|a'],
    true,
  ],
])('%s', (_, held, there, texts, waits) => {
  // Title and body are joined separately. Told A|a, with A|b here and B|a there, only the body
  // changed here and only the title there, so one row B|b results. If both sides have changed the
  // body, as with A|b here and A|c there, the workspace's text keeps the row and the device's
  // becomes a second one, for which `newId` is passed.
  const joined = joinRow(held, row(there.title, there.body), { newId: 'note_2' });
  expect(joined.map(saysOf)).toEqual(texts);
  // Only the first row is checked, the one that meets the workspace's. In the B|b case it still
  // waits, because the workspace has not heard of the body b. After a split it has nothing to
  // tell, although the text that parted with it is yet to go out.
  expect(waysToSend(joined[0] as SyncedRow).length > 0).toBe(waits);
});

const NOW = row('A', 'a');
/**
 * Deleted, and the workspace has answered to that. The last two cases differ only in whether it
 * was so before the read began: if not, the page may be older than the deletion.
 */
const GONE = row('A', 'a', { gone: 'everywhere' });
/**
 * 16 times five characters without the last space, so 79. The draft's title adds " and" to it, and
 * must still be recognised by the shorter title on the page.
 */
const LONG = 'long '.repeat(16).trim();
const DAY = { createdAt: '2026-01-02T20:00:00Z' };
/**
 * A draft that went out and was deleted here before its answer came. A w1 with the same words and
 * the same `createdAt` is taken for it, but one made an hour earlier is another row, and both
 * stay.
 */
const HIDDEN = row('A', 'a', { id: 'note_1', sent: [sent('A', 'a')], gone: 'here', ...DAY });

/** What was here as the read began, and is now; what the workspace has said; and what is here then. */
test.each<[string, SyncedRow[], SyncedRow[], SyncedRow[], string[]]>([
  ['news', [NOW], [NOW], [row('A', 'b')], ['w1 A|b']],
  [
    'changed here since',
    [NOW],
    [row('A', 'c', { told: words('A', 'a') })],
    [row('A', 'b')],
    ['w1 A|c'],
  ],
  ['changed and told since', [NOW], [row('A', 'c', { heard: 'r2' })], [NOW], ['w1 A|c']],
  ['changed twice since', [NOW], [row('A', 'a', { heard: 'r2' })], [row('A', 'c')], ['w1 A|a']],
  ['made since', [], [NOW], [], ['w1 A|a']],
  ['deleted since', [NOW], [], [NOW], []],
  ['deleted elsewhere', [NOW], [NOW], [], []],
  [
    'a draft that has arrived',
    [],
    [row('A', 'c', { id: 'note_1', sent: [sent('A', 'a')] })],
    [NOW],
    ['w1 A|c'],
  ],
  ['a draft that says the same', [], [row('A', ' a', { id: 'note_1' })], [NOW], ['w1 A|a']],
  [
    'a draft with a long title that was cut there',
    [],
    [row(`${LONG} and`, 'a', { id: 'note_1', sent: [sent(`${LONG} and`, 'a')] })],
    [row(LONG, 'a')],
    [`w1 ${LONG}|a`],
  ],
  [
    'a draft that has arrived, and says something else there by now',
    [],
    [row('A', 'a', { id: 'note_1', sent: [sent('A', 'a')], ...DAY })],
    [row('A', 'c', DAY)],
    ['w1 A|c'],
  ],
  [
    'a draft, and another row with the same text',
    [],
    [row('Call Ben', 'at 5', { id: 'note_1', sent: [sent('Call Ben', 'at 5')], ...DAY })],
    [row('Call', 'at 5', { createdAt: '2026-01-02T19:00:00Z' })],
    ['note_1 Call Ben|at 5', 'w1 Call|at 5'],
  ],
  [
    'a text that parted with its row, and what another device has made of that row',
    [],
    [{ ...asNewRow(row('A', 'a', DAY), 'note_1'), sent: [sent('A', 'a')] }],
    [row('A', 'c', DAY)],
    ['note_1 A|a', 'w1 A|c'],
  ],
  ['one that was deleted before its answer', [], [HIDDEN], [{ ...NOW, ...DAY }], ['w1 A|a']],
  [
    'an older one that says the same as a deleted one',
    [],
    [HIDDEN],
    [{ ...NOW, createdAt: '2026-01-02T19:00:00Z' }],
    ['note_1 A|a', 'w1 A|a'],
  ],
  ['one that was deleted there as well since', [], [GONE], [NOW], ['w1 A|a']],
  ['one that was deleted there before', [GONE], [GONE], [], []],
])('%s', (_, before, now, rows, left) => {
  // The page is complete, so a row that was here before the read and is not on it was deleted
  // elsewhere. A row missing from `before` was made since, and stays.
  const page = { rows, complete: true, onPage: new Set(rows.map(({ id }) => id)) };
  const joined = joinRead(now, { before, page }, RULES);
  // Deleted rows that are still held are listed too, as the string does not show `gone`. That is
  // why note_1 appears in the case of the older row.
  expect(joined.map((one) => `${one.id} ${saysOf(one)}`)).toEqual(left);
});
