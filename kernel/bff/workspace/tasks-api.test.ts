/*
 * Tests the to-do calls against a fake server as a signed-in user: which lists count as complete,
 * how fields are read, and which answers mean that a change was taken. `page` shortens a result to
 * its ids, whether it is complete and the ids seen, or to the status if it failed.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import {
  completeWorkspaceTask,
  deleteWorkspaceTask,
  fetchWorkspaceTaskPage,
  WORKSPACE_TASKS_PATH as PATH,
  postWorkspaceTask,
  reopenWorkspaceTask,
} from './tasks-api';

beforeEach(() => signInAs('ana'));

const row = (id: string, more: object = {}) => ({ id, title: 'Call', text: 'The bank', ...more });
const page = async () => {
  const result = await fetchWorkspaceTaskPage();
  if (!result.ok) return result.failure.status;
  const { rows, complete, onPage } = result.value;
  return [rows.map(({ id }) => id), complete, [...onPage]];
};

// A row without words keeps the list complete, since its id is known; a row without an id does
// not. A page of 200 is full, so more may follow. Without a list the call fails, even though its
// status is 200.
test.each([
  ['a list beside a refusal', { ok: false, tasks: [row('a')] }, [['a'], true, ['a']]],
  ['a wrapped list', { ok: true, data: { items: [{ task: row('a') }] } }, [['a'], true, ['a']]],
  ['twice the same id', [row('a'), row('a', { text: 'Again' })], [['a'], true, ['a']]],
  ['an id without words', [{ id: 'a' }, row('b')], [['b'], true, ['a', 'b']]],
  ['words without an id', [row('a'), { text: 'Call' }], [['a'], false, ['a']]],
  [
    'a full page',
    Array.from({ length: 200 }, (_, at) => row(`t${at}`)),
    expect.arrayContaining([false]),
  ],
  ['no list', { ok: true, data: {} }, 200],
])('%s', async (_, body, expected) => {
  server.answer(PATH, body);
  expect(await page()).toEqual(expected);
});

test('a page that is too much is asked for smaller, and is then never the whole list', async () => {
  server.answer(`${PATH}?limit=200`, {}, 502);
  server.answer(`${PATH}?limit=50`, { tasks: [row('a')] });
  expect(await page()).toEqual([['a'], false, ['a']]);
  // The smaller request would still be answered, so getting 500 shows that this status does not
  // lead to it, as 502 does.
  server.answer(`${PATH}?limit=200`, {}, 500);
  expect(await page()).toBe(500);
});

test('the fields are read as servers write them', async () => {
  // The first row has 3000 characters: the text stays whole, while the title made from it ends at
  // 80. The time is in seconds. In the second row `done` wins over `status`.
  server.answer(PATH, [
    { id: 'a', description: 'x'.repeat(3000), status: ' Completed ', created_at: 1_700_000_000 },
    row('b', { done: false, status: 'done' }),
  ]);
  const result = await fetchWorkspaceTaskPage();
  expect(result.ok && result.value.rows).toEqual([
    {
      id: 'a',
      title: 'x'.repeat(80),
      text: 'x'.repeat(3000),
      done: true,
      createdAt: '2023-11-14T22:13:20.000Z',
    },
    { id: 'b', title: 'Call', text: 'The bank', done: false, createdAt: '' },
  ]);
});

// The status alone does not decide. An empty 200 is enough, but a web page is not, and an empty
// object or `found: false` is a refusal. The id 'wt:1' appears encoded in the path.
test.each([
  [200, '', true],
  [200, '<h1>Log in to the Wi-Fi</h1>', false],
  [200, { found: true, done: true }, true],
  [200, { found: false }, false],
  [200, { ok: false, error: 'no' }, false],
  [201, {}, false],
  [201, { structured: { found: true } }, true],
  [404, {}, false],
])('a done call answered %i %j', async (status, body, isTaken) => {
  server.answer(`${PATH}/wt%3A1/done`, body, status);
  expect((await completeWorkspaceTask('wt:1')).ok).toBe(isTaken);
});

test('what was not reopened is not told as if it was', async () => {
  server.answer(`${PATH}/a/reopen`, { found: true, reopened: false });
  expect((await reopenWorkspaceTask('a')).ok).toBe(false);
});

// The answer has just an id, so the words come from what was sent: the blank title is replaced by
// one made from the trimmed text.
test('a new to-do is known by its id at least, and an id of the device is never sent', async () => {
  server.answer(PATH, { ok: true, data: { id: 'wt_9' } });
  const posted = await postWorkspaceTask({ title: ' ', text: ' The bank ' });
  expect(posted).toMatchObject({ ok: true, value: { id: 'wt_9', title: 'The bank', done: false } });
  // Forgets the post above, so that whatever is in the list afterwards comes from the deletions.
  server.received = [];
  const results = await Promise.all(['todo-1', 'note_1', '', 'a b'].map(deleteWorkspaceTask));
  expect([results.some(({ ok }) => ok), server.received]).toEqual([false, []]);
});
