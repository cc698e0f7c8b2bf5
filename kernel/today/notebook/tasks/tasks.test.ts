/*
 * Runs the to-do store against a small workspace kept in memory, to show what reaches the account,
 * what stays on the device and what is sent again later. Requests go through the fake server to
 * handlers that change the workspace's rows, and two switches make a request fail before or after
 * that change. The tests then compare the to-dos on the device with those rows, as short “x title”
 * or “o title” lines. Time is moved by hand, so what waits for another try is sent only when a
 * test advances the clock.
 */
import { clearSession } from '@/kernel/session/session-store';
import { tellConnection } from '@/testing/fake-connection';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { todayTasks } from './task-list';
import type { TodayTask } from './task-record';
import {
  appendTodayTask,
  bindTodayTaskCloudSync,
  clearCompletedTodayTasks,
  deleteTodayTask,
  hydrateTodayTasksFromWorkspace,
  markTodayTaskDone,
  todayTaskId,
  updateTodayTask,
} from './task-store';

const PATH = '/v1/workspace/tasks';
interface Row {
  id: string;
  title: string;
  text: string;
  done: boolean;
}

/**
 * The account's workspace. `hears` says whether the next request reaches it, `answers` whether an answer comes back.
 */
const workspace = { rows: [] as Row[], hears: true, answers: true };
/**
 * Not reset between tests, so the ids that the workspace hands out do not repeat within a run.
 */
let rowCount = 0;

/**
 * The order matters. An unheard request throws before the handler runs and changes nothing, while
 * a lost answer throws after it, so the row is changed though the device sees a failure. A handler
 * that returns null gives a 404.
 */
function serve(path: string, answer: (method: string, body: unknown) => object | null): void {
  server.responders.set(path, ({ method, body }) => {
    if (!workspace.hears) throw new TypeError('Network request failed');
    const answered = answer(method, body);
    if (!workspace.answers) throw new TypeError('Network request failed');
    return answered ? { body: answered } : { status: 404, body: {} };
  });
}

/**
 * Puts the row on top and sets up its own paths. These outlive the row, so a request for a deleted
 * one still gets an answer: a PUT gets a 404, a tick gets “found: false”, and a DELETE succeeds
 * again.
 */
function keepRow(row: Row): void {
  workspace.rows = [row, ...workspace.rows];
  const change = (changes: Partial<Row>) => {
    const found = workspace.rows.some(({ id }) => id === row.id);
    workspace.rows = workspace.rows.map((one) =>
      one.id === row.id ? { ...one, ...changes } : one,
    );
    return { found };
  };
  serve(`${PATH}/${row.id}/done`, () => change({ done: true }));
  serve(`${PATH}/${row.id}/reopen`, () => change({ done: false }));
  serve(`${PATH}/${row.id}`, (method, body) => {
    if (method === 'PUT') return change(body as Row).found ? {} : null;
    workspace.rows = workspace.rows.filter(({ id }) => id !== row.id);
    return {};
  });
}

const input = (title: string, more: Partial<TodayTask> = {}) => ({
  title,
  body: '',
  tag: 'Work',
  ...more,
});
/**
 * Samples are told apart by the start of their id, so a sample that became the user's own counts
 * here under its new id.
 */
const own = () => todayTasks.get()?.local.filter(({ id }) => !id.startsWith('sample-')) ?? [];
const shown = () => own().map(({ title, done }) => `${done ? 'x' : 'o'} ${title}`);
const kept = () => workspace.rows.map(({ title, done }) => `${done ? 'x' : 'o'} ${title}`);
const samples = () => (todayTasks.get()?.local.length ?? 0) - own().length;
/** Until all that got no answer has been sent again. */
const later = async () => {
  // The clock has to move first, since the waiting requests start only then; settling afterwards
  // lets their answers arrive.
  await jest.advanceTimersByTimeAsync(6000);
  await settle();
};

beforeEach(async () => {
  Object.assign(workspace, { rows: [], hears: true, answers: true });
  // This one path serves both the list and new rows. Each POST makes another row, without a look
  // at the request id, so a to-do that is sent twice shows up twice.
  serve(PATH, (method, body) => {
    if (method === 'GET') return { tasks: workspace.rows };
    rowCount += 1;
    const createdAt = new Date().toISOString();
    const words = body as Pick<Row, 'title' | 'text'>;
    const task = { done: false, createdAt, ...words, id: `wt_${rowCount}` };
    keepRow(task);
    return { task };
  });
  bindTodayTaskCloudSync();
  todayTasks.subscribe(() => {});
  await settle();
});

test('what a guest wrote and ticked follows into the account, without the samples', async () => {
  expect(samples()).toBe(3);
  const task = await appendTodayTask(
    input('Call the bank', { priority: 'high', dueDate: 'Today' }),
  );
  // For a guest the device is the only place, so a tick there is already “kept”.
  expect(await markTodayTaskDone(task?.id ?? '', true)).toBe('kept');
  signInAs('ana');
  await settle();
  await later();
  await hydrateTodayTasksFromWorkspace();
  expect([shown(), kept(), samples()]).toEqual([['x Call the bank'], ['x Call the bank'], 0]);
  // Only title and text are posted. Priority and due date must therefore survive on the device
  // while the draft takes over the workspace's id.
  expect(own()[0]).toMatchObject({ id: workspace.rows[0]?.id, priority: 'high', dueDate: 'Today' });
  clearSession();
  await settle();
  expect([shown(), samples()]).toEqual([[], 3]);
});

test('a tick that the workspace did not hear stays, and is told later; one that it refuses is not', async () => {
  signInAs('ana');
  await settle();
  const task = await appendTodayTask(input('Water the figs'));
  workspace.hears = false;
  expect(await markTodayTaskDone(task?.id ?? '', true)).toBe('device');
  workspace.hears = true;
  // The workspace still says “open” here, as it never heard the tick. Reading it must not undo the
  // tick that waits.
  await hydrateTodayTasksFromWorkspace();
  expect(shown()).toEqual(['x Water the figs']);
  await later();
  expect(kept()).toEqual(['x Water the figs']);
  // With the row gone, the reopening finds nothing and is refused. The device keeps the change,
  // but no request may follow, which the emptied log shows.
  workspace.rows = [];
  expect(await markTodayTaskDone(task?.id ?? '', false)).toBe('refused');
  expect(shown()).toEqual(['o Water the figs']);
  server.received = [];
  await later();
  expect(server.received).toEqual([]);
});

test('of a to-do only the words that were changed here go out, with what repeated them', async () => {
  signInAs('ana');
  await settle();
  const [one, two] = [await appendTodayTask(input('Bank')), await appendTodayTask(input('Figs'))];
  const rename = (id = '', title: string) => updateTodayTask(id, (task) => ({ ...task, title }));
  // Another device gives “Bank” its own text, while on this one the text still repeats the title.
  // The rename may thus send the new title only, and “Ask” stays. The text of “Figs” is still a
  // repeat there, so it follows its title.
  workspace.rows = workspace.rows.map((row) =>
    row.id === one?.id ? { ...row, text: 'Ask' } : row,
  );
  await rename(one?.id, 'The bank');
  await rename(two?.id, 'Water the figs');
  await settle();
  expect(workspace.rows.map(({ title, text }) => [title, text])).toEqual([
    ['Water the figs', 'Water the figs'],
    ['The bank', 'Ask'],
  ]);
  await hydrateTodayTasksFromWorkspace();
  const seen = own().at(-1);
  expect(seen).toMatchObject({ title: 'The bank', body: 'Ask' });
  workspace.rows = workspace.rows.map((row) => ({ ...row, text: `${row.text}!` }));
  await hydrateTodayTasksFromWorkspace();
  const typed = { title: 'My bank', body: 'Ask' };
  // The typed text “Ask” equals the one in “seen”, so it does not count as changed, and the newer
  // “Ask!” from the workspace stays. Without “seen” the old text would overwrite it.
  await updateTodayTask(one?.id ?? '', (task) => ({ ...task, ...typed }), seen);
  await settle();
  expect(workspace.rows.at(-1)).toMatchObject({ title: 'My bank', text: 'Ask!' });
});

test('a to-do of which the workspace does not say whether it is done keeps its tick', async () => {
  signInAs('ana');
  await settle();
  keepRow({ id: 'wt_1', title: 'Bank', text: 'Bank', done: true });
  await hydrateTodayTasksFromWorkspace();
  // The row comes without “done”. Its new words are taken over, but the missing field must not be
  // read as open.
  server.answer(PATH, { tasks: [{ id: 'wt_1', title: 'The bank', text: 'The bank' }] });
  await hydrateTodayTasksFromWorkspace();
  expect(shown()).toEqual(['x The bank']);
});

test('a tick reaches the workspace, however long the text is there', async () => {
  signInAs('ana');
  await settle();
  // 3000 letters are more than a to-do may get on the device, where 2001 are refused. A tick sends
  // no words, so that limit must not stop it.
  keepRow({ id: 'wt_long', title: 'Packing list', text: 'x'.repeat(3000), done: false });
  await hydrateTodayTasksFromWorkspace();
  expect(await markTodayTaskDone('wt_long', true)).toBe('kept');
  expect(kept()).toEqual(['x Packing list']);
});

test('a long text stays whole in the workspace, also when the device cuts it at a blank', async () => {
  // The blank is letter 2000 of the text and letter 256 of the title, so a cut at either limit
  // ends in a blank. Once trimmed, the device's copy is a letter shorter than the limit and must
  // still not pass for a change by the user.
  const text = `${'x'.repeat(1999)} and the end`;
  const title = `${'t'.repeat(255)} and the end`;
  keepRow({ id: 'wt_long', title, text, done: false });
  signInAs('ana');
  await settle();
  await updateTodayTask('wt_long', (task) => ({ ...task, tovraneStatus: 'dispatched' as const }));
  await later();
  expect(workspace.rows).toMatchObject([{ title, text }]);
  await updateTodayTask('wt_long', (task) => ({ ...task, title: 'New' }));
  await later();
  expect(workspace.rows).toMatchObject([{ title: 'New', text }]);
});

test('changed words bring back what another device has deleted, a tick does not', async () => {
  signInAs('ana');
  await settle();
  const [one, two] = [await appendTodayTask(input('One')), await appendTodayTask(input('Two'))];
  workspace.rows = [];
  await markTodayTaskDone(one?.id ?? '', true);
  // The to-do comes back as a new row with its tick as well, and the old id has to lead to the new
  // one.
  await updateTodayTask(two?.id ?? '', (task) => ({ ...task, title: 'Second', done: true }));
  await later();
  expect(kept()).toEqual(['x Second']);
  expect(todayTaskId(two?.id ?? '')).toBe(workspace.rows[0]?.id);
});

test('a to-do whose answer was lost is there once, as it has been changed since', async () => {
  signInAs('ana');
  await settle();
  // The row is made, but the device does not learn its id. The tick and the rename are then made
  // on the draft, and must end up on that first row instead of a second one.
  workspace.answers = false;
  const draft = await appendTodayTask(input('Fix the bike'));
  await markTodayTaskDone(draft?.id ?? '', true);
  await updateTodayTask(draft?.id ?? '', (task) => ({ ...task, title: 'Mend the bike' }));
  workspace.answers = true;
  await later();
  expect([shown(), kept()]).toEqual([['x Mend the bike'], ['x Mend the bike']]);
  expect(own()).toMatchObject([{ id: workspace.rows[0]?.id, tag: 'Work' }]);
  expect(todayTaskId(draft?.id ?? '')).toBe(workspace.rows[0]?.id);
});

test('what is done may be there to be done again, what is open is there once', async () => {
  signInAs('ana');
  await settle();
  const first = await appendTodayTask(input('Buy milk'));
  await markTodayTaskDone(first?.id ?? '', true);
  workspace.hears = false;
  // The ticked one is no match for the same words, so this adds a new to-do. The next call finds
  // that open one and only raises its priority.
  await appendTodayTask(input('Buy milk'));
  await appendTodayTask(input('Buy milk', { priority: 'high' }));
  workspace.hears = true;
  await later();
  await hydrateTodayTasksFromWorkspace();
  expect([shown(), kept()]).toEqual([
    ['o Buy milk', 'x Buy milk'],
    ['o Buy milk', 'x Buy milk'],
  ]);
  expect(own()[0]?.priority).toBe('high');
});

test('a to-do without a text that two devices change keeps the words of both', async () => {
  signInAs('ana');
  await settle();
  const task = await appendTodayTask(input('Buy milk'));
  const [row] = workspace.rows;
  // Both devices have now changed the same words in different ways. Neither version may be lost,
  // so two to-dos remain, sorted here because their order does not matter.
  workspace.rows = row ? [{ ...row, title: 'Buy milk, eggs', text: 'Buy milk, eggs' }] : [];
  await updateTodayTask(task?.id ?? '', (now) => ({ ...now, title: 'Buy milk, figs' }));
  await later();
  expect(kept().sort()).toEqual(['o Buy milk, eggs', 'o Buy milk, figs']);
  expect(shown().sort()).toEqual(kept().sort());
});

test('samples stay on the device, and one that is changed becomes the own', async () => {
  signInAs('ana');
  await settle();
  server.received = [];
  expect(await markTodayTaskDone('sample-task-work', true)).toBe('kept');
  expect(await deleteTodayTask('sample-task-life')).toBe(true);
  // Ticking leaves a sample a sample and deleting takes one away, so two of three remain, and no
  // request was made.
  expect([samples(), server.received]).toEqual([2, []]);
  const changed = await updateTodayTask('sample-task-reading', (task) => ({
    ...task,
    body: 'Ten pages',
  }));
  expect(changed).toMatchObject({
    title: 'Read for 20 minutes',
    body: 'Ten pages',
    tag: 'Reading',
  });
  // The sample's id leads to the new to-do, so whoever still holds the old id finds it. The other
  // sample is gone once the workspace has been read.
  expect(todayTaskId('sample-task-reading')).toBe(changed?.id);
  await later();
  await hydrateTodayTasksFromWorkspace();
  expect([kept(), shown(), samples()]).toEqual([
    ['o Read for 20 minutes'],
    ['o Read for 20 minutes'],
    0,
  ]);
});

test('clearing takes what is done, here and in the workspace, and no to-do is left without words', async () => {
  signInAs('ana');
  await settle();
  const [one, two] = [await appendTodayTask(input('One')), await appendTodayTask(input('Two'))];
  await markTodayTaskDone(one?.id ?? '', true);
  // A blank title with an empty text leaves no words. The change is dropped as a whole, so “Two”
  // keeps its old title below.
  expect(await updateTodayTask(two?.id ?? '', (task) => ({ ...task, title: ' ', body: '' }))).toBe(
    null,
  );
  expect(await clearCompletedTodayTasks()).toBe(2);
  await settle();
  expect([shown(), kept()]).toEqual([['o Two'], ['o Two']]);
  expect(await appendTodayTask(input('', { body: 'x'.repeat(2001) }))).toBeNull();
});

test('what was changed without a network goes out as soon as there is one, though a tick waits its turn', async () => {
  signInAs('ana');
  await settle();
  const rent = await appendTodayTask(input('Rent'));
  const milk = await appendTodayTask(input('Buy milk'));
  workspace.hears = false;
  // Two separate things: “hears” makes the requests fail, while this tells the app that it is
  // offline.
  tellConnection(false);
  await markTodayTaskDone(rent?.id ?? '', true);
  await updateTodayTask(milk?.id ?? '', (now) => ({ ...now, title: 'Buy oat milk' }));
  await jest.advanceTimersByTimeAsync(3000);
  workspace.hears = true;
  tellConnection(true);
  // The rename goes out on reconnecting, but the tick waits for its own next try, hence twice the
  // time.
  await later();
  await later();
  expect(kept()).toEqual(['o Buy oat milk', 'x Rent']);
});

test('… and so does what is changed while that tick waits, though nobody says that the network is back', async () => {
  signInAs('ana');
  await settle();
  const rent = await appendTodayTask(input('Rent'));
  const milk = await appendTodayTask(input('Buy milk'));
  workspace.hears = false;
  await markTodayTaskDone(rent?.id ?? '', true);
  // The rename falls into the wait after the failed tick. No connection event follows, so the
  // clock alone must bring both out.
  await jest.advanceTimersByTimeAsync(2500);
  await updateTodayTask(milk?.id ?? '', (now) => ({ ...now, title: 'Buy oat milk' }));
  await settle();
  workspace.hears = true;
  await later();
  expect(kept()).toEqual(['o Buy oat milk', 'x Rent']);
});
