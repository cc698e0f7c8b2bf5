/*
 * Checks the to-do rules that need no workspace: how urgency is scored and sorted, which words are
 * accepted, and what survives of a stored list. Most cases work on plain values from one small
 * helper. The last one writes raw JSON to the key-value store and reads it back through the task
 * list.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { setKv } from '@/kernel/storage/kv-store';
import { todayTasks } from './task-list';
import { type TodayTask, taskWords } from './task-record';
import { pendingFirst, urgencyOf } from './urgency';

const task = (more: Partial<TodayTask> = {}): TodayTask => ({
  id: 'wt_1',
  title: 'Call',
  body: 'Call',
  tag: '',
  done: false,
  ...more,
});

test('the words for today and tomorrow are urgent in every language, the others are not', () => {
  for (const locale of SUPPORTED_LOCALES) {
    // The helper sets no priority, which counts as low and adds 0, so each score comes from the
    // due date alone.
    const { due } = textsIn(locale, TODAY_TEXTS).taskOptions;
    const scores = Object.values(due).map((dueDate) => urgencyOf(task({ dueDate })));
    expect([locale, scores]).toEqual([locale, [15, 5, 0, 0]]);
  }
});

// High 20 + today 15 + planned 5 makes 40. Blanks and capitals do not matter, but the whole text
// must match, so “Tomorrow is fine” adds nothing.
test.each<[Partial<TodayTask>, number]>([
  [{ priority: 'high', dueDate: ' today ', tovraneStatus: 'planned' }, 40],
  [{ priority: 'low', dueDate: 'Tomorrow is fine', tovraneStatus: 'idle' }, 0],
  [{ priority: 'medium', dueDate: 'TOMORROW', tovraneStatus: 'dispatched' }, 20],
])('%j has the urgency %i', (fields, score) => {
  expect(urgencyOf(task(fields))).toBe(score);
});

test.each([
  [256, 'Call', true],
  [257, 'Call', false],
  // A title without a text is kept in full as the text, so it may be long.
  [257, '', true],
  [2001, '', false],
])('the workspace takes a title of %i letters with the text “%s”: %s', (length, body, isTaken) => {
  const words = taskWords('t'.repeat(length), body);
  expect(words !== null).toBe(isTaken);
  expect(words?.title.length ?? 0).toBeLessThanOrEqual(256);
});

test('open ones come first, the most urgent and then the newest at the top', () => {
  // “done” comes last in spite of its high priority, and “undated” sorts below the dated ones of
  // equal urgency.
  const first = [
    task({ id: 'done', done: true, priority: 'high' }),
    task({ id: 'undated' }),
    task({ id: 'old', createdAt: '2026-01-01T08:00:00.000Z' }),
  ];
  const second = [
    task({ id: 'new', createdAt: '2026-01-01T09:00:00.000Z' }),
    task({ id: 'urgent', priority: 'high' }),
  ];
  expect(pendingFirst(first, second).map(({ id }) => id)).toEqual([
    'urgent',
    'new',
    'old',
    'undated',
    'done',
  ]);
});

test('a stored list loses what is broken, no more', async () => {
  // Of “a” only the bad fields go, and an unknown one stays. “b” goes whole for its tag. Only true
  // counts as a tick, so “c” stays open.
  const stored = {
    local: [
      { ...task({ id: 'a' }), planSteps: 'none', priority: 'extreme', colour: 'red' },
      { ...task({ id: 'b' }), tag: 7 },
      { ...task({ id: 'c' }), planSteps: [{ text: 'One', done: true }, 7] },
    ],
    doneById: { a: true, c: 'yes' },
  };
  await setKv('orvanta.today.tasks', JSON.stringify(stored));
  expect((await todayTasks.load()).local).toEqual([
    { ...task({ id: 'a', done: true }), colour: 'red' },
    { ...task({ id: 'c' }), planSteps: [{ text: 'One', done: true }] },
  ]);
});
