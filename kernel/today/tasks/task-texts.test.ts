/*
 * Checks the functions that turn a to-do into text, and the form into a to-do, against the English
 * texts. A small factory supplies a valid task with a plan of two steps, and a test overrides the
 * fields it is about. Many of the expected strings are written out, so a change of the English
 * wording shows up here as well.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { bodyToRead } from '@/kernel/today/notebook/body-to-read';
import { newNote } from '@/kernel/today/notebook/notes/note-record';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { BLANK_FORM, plannedInput, taskInput } from './creator/task-input';
import { taskAsNote, taskAsText } from './detail/task-text';
import { doneReport } from './done-report';

const { detail, doneBar } = TODAY_TEXTS.english.tasks;
const options = TODAY_TEXTS.english.taskOptions;

/**
 * `more` is spread last and so wins. One step is open and one is done, which tells a text that
 * keeps the marks from one that ticks all steps.
 */
const task = (more: Partial<TodayTask> = {}): TodayTask => ({
  id: 'wt_1',
  title: 'Rent',
  body: '',
  tag: '',
  done: false,
  planSteps: [
    { text: 'Find the bill', done: false },
    { text: 'Pay it', done: true },
  ],
  ...more,
});

test('a to-do as text, and as a note', () => {
  // The empty entry is the blank line before the steps. No helper is set, and no line is left for
  // one.
  expect(taskAsText(task({ priority: 'low', dueDate: 'Today' }), detail)).toBe(
    [
      '# Todo Task: Rent',
      '- Status: Pending',
      '- Priority: Low',
      '- Due: Today',
      '',
      '### Tovrane Action Steps:',
      '1. [ ] Find the bill',
      '2. [x] Pay it',
    ].join('\n'),
  );
  // With an empty body the title becomes the first line of the note. The helper comes after the
  // steps here, while the text for other apps names them before.
  expect(taskAsNote(task({ dueDate: 'Today', agentAssigned: 'Mo' }), detail)).toMatchObject({
    title: 'Rent',
    body: 'Rent\nDue: Today\nSteps:\n1. [ ] Find the bill\n2. [x] Pay it\nAgent: Mo',
    tag: 'To-do',
  });
});

test('of a long text nothing is lost that the device has', () => {
  // The phrase has 19 signs; 110 times that is 2090, cut to 2000.
  const body = '昨天我们沿着河边走了很久，看见许多水鸟'.repeat(110).slice(0, 2000);
  const long = task({ body, isCut: true, planSteps: [] });
  // The ellipsis is for reading alone. In the note it would make 2001 signs, so the next check
  // expects the bare body.
  expect(bodyToRead(long)).toBe(`${body}…`);
  expect(newNote(taskAsNote(long, detail))?.body).toBe(body);
});

test('the report lists what was done, and counts who helped', () => {
  // Covers a missing title, which the body replaces, a medium priority without a mark, and a
  // helper who comes up twice but gets one line.
  const tasks = [
    task({ agentAssigned: 'Mo', priority: 'high' }),
    task({ title: '', body: 'Milk', planSteps: [] }),
    task({ title: 'Call', agentAssigned: 'Mo', planSteps: [], priority: 'medium' }),
  ];
  const { body } = doneReport(tasks, doneBar, 'en');
  // The first step is ticked although it is open in the task. The part compared begins below the
  // line with the time, which differs from run to run.
  expect(body).toContain(
    [
      '1. **Rent** (urgent)',
      'Agent: Mo',
      'Steps:',
      '     - [x] Find the bill',
      '     - [x] Pay it',
      '2. **Milk**',
      '3. **Call**',
      'Agent: Mo',
      '',
      '## Who helped',
      '- Mo: 2',
      '',
    ].join('\n'),
  );
});

test('a report of a hundred to-dos still is a note', () => {
  const tasks = Array.from({ length: 100 }, (_, at) => task({ title: `Errand number ${at}` }));
  const { body } = doneReport(tasks, doneBar, 'en');
  expect(body.length).toBeLessThanOrEqual(2000);
  // Neighbouring lines show that the steps were dropped first; the ellipsis checked next stands
  // for the to-dos cut from the end.
  expect(body).toContain('1. **Errand number 0**\n2. **Errand number 1**');
  expect(body).toContain('**\n…\n');
});

test('the form gives a to-do as soon as there are words, in the words of the day', () => {
  expect(taskInput({ ...BLANK_FORM, title: ' ' }, options)).toBeNull();
  // 300 signs of title, and the body must hold them all, whatever becomes of the title.
  const title = 'x'.repeat(300);
  expect(taskInput({ ...BLANK_FORM, title }, options)).toMatchObject({ body: title });
  const input = taskInput(
    { ...BLANK_FORM, body: 'Thirty characters are too many', priority: 'low', due: 'today' },
    options,
  );
  // The title is taken from the body and ends between two words. Nobody chose a tag; it comes from
  // the options.
  expect(input).toEqual({
    title: 'Thirty characters',
    body: 'Thirty characters are too many',
    tag: 'Work',
    priority: 'low',
    dueDate: 'Today',
    tovraneStatus: 'idle',
  });
  // `input &&` rules out null for the type. Planning lifts the low priority to medium.
  expect(input && plannedInput(input, TODAY_TEXTS.english.agents)).toMatchObject({
    priority: 'medium',
    planSteps: { length: 3 },
    tovraneStatus: 'planned',
  });
});
