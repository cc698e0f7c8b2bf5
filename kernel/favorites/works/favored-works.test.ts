/*
 * Checks how stars are joined to the jobs and which line a published work gets, on plain values
 * without a session or a screen.
 */
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { joinWorks } from './use-favored-works';
import { favoredWorkLine } from './work-line';

const job = (id: string) => ({ id, kind: 'music', status: 'completed' }) as CreateJob;

test.each([
  [
    'stars in their order, without those whose work is gone',
    ['c', 'x', 'a'],
    [job('a'), job('c')],
    'c a',
  ],
  ['no stars: nothing to wait for', [], null, ''],
  ['jobs that are not known yet', ['a'], null, null],
  ['stars that are not known yet', null, [job('a')], null],
])('%s', (_, ids, jobs, expected) => {
  const works = joinWorks(ids, jobs);
  // Keeps "nothing starred" apart from "not known yet": an empty list joins to '', while null
  // skips map and join and stays null.
  expect(works?.map(({ id }) => id).join(' ') ?? null).toBe(expected);
});

test.each([
  ['completed', 'Completed · Live'],
  ['running', 'Generating'],
])('a %s work that was published reads "%s"', (status, line) => {
  const phases = new Map([['a', 'published' as const]]);
  expect(favoredWorkLine(phases, { id: 'a', status }, 'en')).toBe(line);
});
