/*
 * Checks the history's pure helpers with plain job objects, without rendering or a server. Each
 * test feeds jobs, statuses or counts to one helper and compares what comes back: which failed
 * tries remain, how a row is tagged, how tabs are counted, what a search finds and which toast
 * sums up a batch.
 */
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { retryBatchToast } from './batch-tally';
import { createHistoryTabs } from './buckets';
import { createHistoryCell } from './cells';
import { withoutLostTries } from './lost-tries';
import { matchesCreateSearch } from './row-search';
import { historyRow } from './rows';

/**
 * `progress` is 1 unless overridden, so a running job made without one reads 100%.
 */
const job = (id: string, status: string, more: Partial<CreateJob> = {}): CreateJob => ({
  id,
  kind: 'music',
  status,
  progress: 1,
  preview: false,
  title: `Song ${id}`,
  ...more,
});
const idsOf = (jobs: readonly CreateJob[]) => withoutLostTries(jobs).map(({ id }) => id);

// Lost jobs add no names of their own, which is why both `Snow` tries stay. `lost c` has no title
// and goes by its prompt: `Hail` and `hail ` both become `music: hail`.
test('a failed try gives way to the work that came about, and to nothing else', () => {
  const same = { title: 'Rain' };
  // Lowercasing and cutting the `Microapp:` prefix bring both spellings to `code sudoku duel`, so
  // the cancelled try gives way to the queued one.
  const app = { kind: 'code', title: 'Microapp: Sudoku Duel' } as const;
  expect(
    idsOf([
      job('lost', 'failed', same),
      job('first', 'completed', same),
      job('second', 'completed', same),
      job('growing', 'running', same),
      job('picture', 'failed', { ...same, kind: 'visual' }),
      job('stopped', 'cancelled', app),
      job('app', 'queued', { ...app, title: 'sudoku duel' }),
      job('lost a', 'failed', { title: 'Snow' }),
      job('lost b', 'failed', { title: 'Snow' }),
      job('lost c', 'failed', { title: undefined, prompt: 'Hail' }),
      job('named', 'completed', { title: 'Ice storm', prompt: 'hail ' }),
    ]),
  ).toEqual(['first', 'second', 'growing', 'picture', 'app', 'lost a', 'lost b', 'named']);
});

test('each row says how it stands, and offers what can be done', () => {
  const jobs = [
    job('running', 'running', { progress: 0.456 }),
    job('done', 'completed'),
    job('live', 'completed'),
    job('again', 'running'),
    job('lost', 'failed'),
    job('paused', 'paused'),
  ];
  // Keyed by job id. `published` turns the tag `Completed` into `Live` and takes the publish
  // button away.
  const phases = new Map([
    ['live', 'published'],
    ['again', 'queued'],
  ] as const);
  const seen = (canPublish: boolean) =>
    jobs
      .map((one) => createHistoryCell(historyRow(one, 'en'), { phases, locale: 'en', canPublish }))
      .map(({ tag, action }) => [tag, action]);
  expect(seen(true)).toEqual([
    ['Generating · 46%', 'none'],
    ['Completed', 'publish'],
    ['Live', 'none'],
    ['Generating · 100%', 'none'],
    ['Couldn’t be completed', 'retry'],
    ['paused', 'none'],
  ]);
  expect(seen(false).map(([, action]) => action)).not.toContain('publish');
  // Read from the row itself, without a cell: a job that isn't in flight has the bare status label
  // as its tag.
  const row = historyRow(job('a', 'failed', { summary: 'Slow and quiet' }), 'en');
  expect([row.tag, row.body]).toEqual(['Couldn’t be completed', 'Music Studio · Slow and quiet']);
});

// A cancelled job counts as failed, a queued one as running and a paused one as done. Groups
// without jobs get no tab, and a single group gets no tabs at all.
test.each([
  [['completed', 'completed'], []],
  [
    ['completed', 'failed', 'paused'],
    ['all 3', 'done 2', 'failed 1'],
  ],
  [
    ['queued', 'running', 'cancelled'],
    ['all 3', 'running 2', 'failed 1'],
  ],
])('%j are parted into %j', (statuses, tabs) => {
  const found = createHistoryTabs(statuses.map((status) => ({ status })));
  expect(found.map(({ id, count }) => `${id} ${count}`)).toEqual(tabs);
});

test('a search finds words wherever they stand in a row', () => {
  const song = job('a', 'completed', { prompt: 'Drums at NIGHT' });
  const finds = (words: string) => matchesCreateSearch(song, words, 'en');
  expect(['night song', ' ', 'drum', 'night day'].map(finds)).toEqual([true, true, true, false]);
});

// What is neither `ok` nor `unchanged` has failed: 3 - 1 - 0 gives the 2 in the second text.
test.each([
  [3, 3, 0, 'All 3 tasks are back in the queue'],
  [3, 1, 0, '1 back in the queue, 2 failed. Try again in a moment.'],
  [3, 0, 3, 'These were already finished, so nothing changed'],
  [3, 0, 1, 'No task could be queued. Try again in a moment.'],
])('of %i jobs %i run again and %i had ended: "%s"', (total, ok, unchanged, text) => {
  const copy = CREATION_TEXTS.english.retryBatch;
  expect(retryBatchToast(copy, { total, ok, unchanged })).toBe(text);
});
