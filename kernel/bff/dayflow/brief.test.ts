/*
 * Checks how the day's brief and tasks are read from answers of various shapes, against a fake
 * server. Each test sets the answer for a path, calls the fetcher and compares the rows.
 */
import { server } from '@/testing/fake-server';
import { DAYFLOW_BRIEF_PATH, fetchDayflowBrief, fetchDayflowTasks } from './brief';

/**
 * Carries just the three required fields, so a case shows only what it changes.
 */
const item = (more: object = {}) => ({ id: 'd1', title: 'Plan', body: 'Three things', ...more });

test.each([
  ['a bare list', [item()], [item()]],
  ['a list deep in the result', { ok: true, data: { result: { items: [item()] } } }, [item()]],
  ['a payment beside the list', { items: [item()], userCREDITSleft: 3 }, null],
  ['a payment in one item', [item({ iap: 1 }), item({ id: 'd2' })], [item({ id: 'd2' })]],
  ['a number for an id', [item({ id: 7, tag: ' Focus ' })], [item({ id: '7', tag: 'Focus' })]],
  ['a title that is too long', [item({ title: 'x'.repeat(300) })], null],
  [
    'a body that is too long',
    [item({ body: 'x'.repeat(5000), summary: 'Short' })],
    [item({ body: 'Short' })],
  ],
  ['an empty list', { items: [] }, null],
])('%s', async (_, body, expected) => {
  // No answer is set for the summary path, so the rows expecting null also cover a fallback that
  // brings nothing.
  server.answer(DAYFLOW_BRIEF_PATH, body);
  expect(await fetchDayflowBrief()).toEqual(expected);
});

test('without a brief there may be a summary', async () => {
  server.answer(DAYFLOW_BRIEF_PATH, {}, 404);
  server.answer('/v1/today/summary', { ok: true, data: { summary: [item()] } });
  expect(await fetchDayflowBrief()).toEqual([item()]);
});

test('to-dos of the day tell whether they are done', async () => {
  // The task has no body, so its title fills in, and `completed: 1` counts as done.
  server.answer('/api/v1/dayflow/tasks', { tasks: [{ id: 'a', name: 'Call', completed: 1 }] });
  expect(await fetchDayflowTasks()).toEqual([{ id: 'a', title: 'Call', body: 'Call', done: true }]);
});
