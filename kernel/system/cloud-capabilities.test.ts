/*
 * Checks the capabilities that work with the user's account, asked as a page of app_a would ask
 * them and answered by a fake server. A test runs as a guest until it calls `signInAs`. One page
 * serves the whole file, and toasts are compared with their number from before the request.
 */
import { APP_ACTION_PATH } from '@/kernel/bff/checkin/app-action';
import { NOTES_PATH } from '@/kernel/bff/notes';
import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { openPage } from '@/testing/fake-page';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';

const { ask: call } = openPage('app_a');
const received = (path: string) => server.received.find((request) => request.path === path)?.body;
/**
 * Stands in for the wallet's own reading, so that only the calls to it are counted.
 */
const reread = jest.spyOn(walletStore, 'hydrateCompute').mockResolvedValue();

// The columns are the request, the server's data, the type of toast expected (null for none) and
// whether the wallet is read again. A reward of 0 or a habit already done leaves the wallet alone.
test.each([
  ['habit.checkin', { reward_amount: 3 }, 'success', true],
  ['habit.checkin', { already_done_today: true, message: 'Done before' }, 'info', false],
  ['task.done', { message: 'Well done' }, 'success', true],
  ['app.action.submit', { reward_amount: 0 }, null, false],
  ['app.action.submit', { reward_amount: 5 }, null, true],
])('%s answered with %j', async (id, data, toast, rereads) => {
  signInAs('ana');
  const before = toasts().length;
  reread.mockClear();
  server.answer(APP_ACTION_PATH, { ok: true, data });
  // The payload names app_b, yet the server must be told app_a: the app comes from the page's
  // context.
  expect(await call(id, { appId: 'app_b', id: 't1' })).toEqual({ ok: true, ...data });
  expect(received(APP_ACTION_PATH)).toMatchObject({ app_id: 'app_a', metadata: { id: 't1' } });
  expect(toasts().length - before).toBe(toast ? 1 : 0);
  if (toast) expect(lastToast()).toMatchObject({ type: toast });
  expect(reread.mock.calls).toEqual(rereads ? [[true]] : []);
});

test('a guest is told to sign in, by the app or by the page', async () => {
  const reason = getSystemCapText('signInRequired');
  const before = toasts().length;
  // For `task.done` the page has to tell the user itself, so no toast may appear; `focus.complete`
  // shows one.
  expect(await call('task.done')).toEqual({ ok: false, reason });
  expect(toasts()).toHaveLength(before);
  expect(await call('focus.complete')).toEqual({ ok: false, reason });
  expect(lastToast()).toMatchObject({ type: 'warning' });
  expect(server.received).toEqual([]);
});

test('notes that can not be read are not called none', async () => {
  expect(await call('system.notes.list')).toEqual({ ok: true, data: [] });
  signInAs('ana');
  // No answer is set for this path yet, so the reading fails and must not look like an empty list.
  expect(await call('system.notes.list')).toMatchObject({ ok: false });
  server.answer(`${NOTES_PATH}?host=app_a`, { ok: true, data: { notes: [] } });
  expect(await call('system.notes.list')).toEqual({ ok: true, data: [] });
});

test('a note that was not kept is not called kept', async () => {
  signInAs('ana');
  // A text of nothing but spaces counts as missing.
  expect(await call('system.notes.create', { text: ' ' })).toMatchObject({
    reason: 'text_required',
  });
  const reason = getSystemCapText('noteFailed');
  expect(await call('system.notes.create', { text: 'Milk' })).toEqual({ ok: false, reason });
  server.answer(NOTES_PATH, { ok: true, data: { note: { id: 'n1', text: 'Milk' } } });
  expect(await call('system.notes.create', { text: 'Milk' })).toMatchObject({ note: { id: 'n1' } });
  expect(received(NOTES_PATH)).toMatchObject({ hostAppId: 'app_a', source: 'other-app' });
});
