/*
 * Runs `withList` over single cases: what is known here of one work, what the server's list tells
 * of it, and the status that has to come out. Null stands for a work that the list lacks, both as
 * told and as expected.
 */
import { type OwnPublication, withList } from './own-publications';

const NOW = Date.now();
/**
 * Without `ago` the row has no `changedAt`, just as the server's own rows have none.
 */
const row = (status: OwnPublication['status'], ago?: number): OwnPublication => ({
  ...{ contentId: 'c1', title: 'A', status },
  ...(ago !== undefined && { changedAt: NOW - ago }),
});

test.each([
  [
    'a list that still has what was taken down',
    row('withdrawn', 5000),
    'published',
    {},
    'withdrawn',
  ],
  [
    'the same while it is published again',
    row('withdrawn', 5000),
    'published',
    { isOpen: true },
    'published',
  ],
  ['the same much later', row('withdrawn', 90_000), 'published', {}, 'published'],
  [
    'a list from before it was published again',
    row('published', 5000),
    'withdrawn',
    { ago: 9000 },
    'published',
  ],
  ['what another device has just taken down', row('published', 5000), 'withdrawn', {}, 'withdrawn'],
  ['a list without what was just published', row('pending', 5000), null, {}, 'pending'],
  ['the same much later', row('pending', 90_000), null, {}, null],
  [
    'the same, if more is published than it holds',
    row('pending', 90_000),
    null,
    { complete: false },
    'pending',
  ],
  ['a list without what was taken down here', row('withdrawn', 90_000), null, {}, 'withdrawn'],
] as const)(
  '%s',
  (_, own, told, {
    ago = 0,
    isOpen = false,
    complete = true,
  }: { ago?: number; isOpen?: boolean; complete?: boolean }, status) => {
    // Pins the clock, so a row changed 90,000 ms ago is exactly as old as the grace period, which
    // no longer counts as fresh.
    jest.setSystemTime(NOW);
    const publications = told ? [row(told)] : [];
    const list = { publications, complete, askedAt: NOW - ago, isOpen: () => isOpen };
    expect(withList([own], list)[0]?.status ?? null).toBe(status);
  },
);
