/*
 * Checks how publishCenterLists sorts publications into parts, counts them and chooses which part
 * to show. Small helpers build rows of one status, call the function with defaults and join the
 * ids, so that order can be compared as one string.
 */
import type { Publication, PublicationStatus } from '@/kernel/bff/publications/publication';
import type { OwnPublication } from '@/kernel/creation/publish/own-publications';
import { publishCenterLists } from './lists';

const rows = (status: PublicationStatus, count: number, more: Partial<Publication> = {}) =>
  Array.from({ length: count }, (_, at): Publication => {
    // Each row gets a job of its own, as withdrawn works with the same job would be merged into
    // one.
    const contentId = `${status}${at}`;
    return { contentId, jobId: `job-${contentId}`, title: `${status} ${at}`, status, ...more };
  });
const lists = (known: readonly Publication[], ask = {}) =>
  publishCenterLists({ bucket: 'all', needle: '', rows: known, ...ask });
const ids = (known: readonly Publication[]) => known.map(({ contentId }) => contentId).join(' ');

// The shelf has 32 rows, but the withdrawn one without a job is dropped: 20 + 8 + 3 = 31. Of the 8
// withdrawn, 6 stand aside and 2 are folded. Once their own part is chosen, all 8 are listed and
// nothing is left aside.
test('what waits comes first, and of what was taken down only the first stand below', () => {
  const shelf = [
    ...rows('published', 20),
    ...rows('withdrawn', 8),
    ...rows('pending', 3),
    { contentId: 'gone', title: 'Gone', status: 'withdrawn' as const },
  ];
  const all = lists(shelf);
  expect(all).toMatchObject({ size: 31, queuedCount: 3, bucket: 'all', folded: 2 });
  expect(all.tabs.map(({ id, count }) => `${id} ${count}`)).toEqual([
    'all 31',
    'queued 3',
    'live 20',
    'shelved 8',
  ]);
  expect(ids(all.listed.slice(0, 4))).toBe('pending0 pending1 pending2 published0');
  expect(all.aside).toHaveLength(6);
  expect(lists(shelf, { bucket: 'shelved' })).toMatchObject({ aside: [], folded: 0 });
  expect(lists(shelf, { bucket: 'shelved' }).listed).toHaveLength(8);
});

// Tabs need more than two entries, and "all" is one of them. With 4 published works only "all" and
// "live" are filled, so there are no tabs and the wish for "queued" falls back to "all".
test.each([
  ['a part that has nothing just now', [...rows('published', 4)], { bucket: 'queued' }, 'all', 4],
  ['nothing but what was taken down', rows('withdrawn', 9), {}, 'shelved', 9],
  [
    'a word that only such a work has',
    [...rows('published', 2), ...rows('withdrawn', 1)],
    { needle: 'withdrawn' },
    'shelved',
    1,
  ],
  ['a word without a match', rows('published', 2), { needle: 'zxqvw' }, 'all', 0],
])('%s', (_, shelf, ask, bucket, count) => {
  const shown = lists(shelf, ask);
  expect([shown.bucket, shown.listed.length, shown.tabs]).toEqual([bucket, count, []]);
});

test('a work that is out again is no longer among those taken down, and each stands there once', () => {
  const [first, second, third] = rows('withdrawn', 3) as [Publication, Publication, Publication];
  // The copy keeps the job of the first work under a new id, which is how the function knows that
  // work is out again.
  const again: Publication = { ...first, contentId: 'new', status: 'pending' };
  const taken = (row: Publication, changedAt: number): OwnPublication => ({ ...row, changedAt });
  const shelf = lists([again, taken(first, 8), second, taken(third, 9)]);
  expect(ids(shelf.listed)).toBe('new');
  // The third was changed at 9; the second has no time and counts as 0, so it comes last.
  expect(ids(shelf.aside)).toBe('withdrawn2 withdrawn1');
});
