/*
 * Checks what people are told when an action fails, and how the storage calls tell a stored text,
 * an empty place and a failure apart. Each test starts with nobody signed in and sets the answers
 * it needs by path.
 */
import { getSystemCapText, type SystemCapKey } from '@/kernel/i18n/capability-texts';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { APP_ACTION_PATH, submitAppAction } from './app-action';
import {
  APP_STORAGE_PATH,
  deleteAppStorageFromCloud,
  fetchAppStorageFromCloud,
  syncAppStorageToCloud,
} from './app-storage';

const act = () => submitAppAction('app_a', 'task_done', 't1', { id: 't1' });

// The last column is the key of an app text, or the server's own words as they should be shown.
test.each<[string, number, unknown, SystemCapKey | 'Not today']>([
  ["the server's words", 422, { error: 'Not today' }, 'Not today'],
  ['a refusal without any', 500, {}, 'actionSubmitFailed'],
  ['a code for programs', 429, { error: 'rate_limited' }, 'actionSubmitFailed'],
  ['an answer that says nothing', 200, { ok: true }, 'serverFormatError'],
])('people are told why: %s', async (_, status, body, told) => {
  signInAs('ana');
  server.answer(APP_ACTION_PATH, body, status);
  const error = told === 'Not today' ? told : getSystemCapText(told);
  expect(await act()).toEqual({ ok: false, error });
});

test('people are told why: nobody signed in, no network', async () => {
  const signIn = getSystemCapText('signInRequired');
  expect(await act()).toEqual({ ok: false, notSignedIn: true, error: signIn });
  expect(server.received).toEqual([]);
  signInAs('ana');
  // No answer was set for the path, which counts as a lost connection.
  expect(await act()).toEqual({ ok: false, error: getSystemCapText('networkNotConnected') });
});

test('the cloud holds a text, nothing, or can not be asked', async () => {
  expect(await fetchAppStorageFromCloud('a&b')).toMatchObject({ ok: false });
  expect(await syncAppStorageToCloud('a&b', '1')).toBe(false);
  expect(await deleteAppStorageFromCloud('a&b')).toBe(false);
  expect(server.received).toEqual([]);

  signInAs('ana');
  // The query is part of the path to answer. The "&" has to arrive as %26, or the key would end
  // after "a".
  const path = `${APP_STORAGE_PATH}?key=a%26b`;
  const holding = (value: string | null) => ({ ok: true, value: { value } });
  // An empty text is a stored value and must not turn into null.
  server.answer(path, { ok: true, data: { exists: true, value: '' } });
  expect(await fetchAppStorageFromCloud('a&b')).toEqual(holding(''));
  // `exists` decides, so the old value beside it is ignored.
  server.answer(path, { ok: true, data: { exists: false, value: 'old' } });
  expect(await fetchAppStorageFromCloud('a&b')).toEqual(holding(null));
  server.answer(path, { error: 'not_found' }, 404);
  expect(await fetchAppStorageFromCloud('a&b')).toEqual(holding(null));
  server.answer(path, { ok: false, data: { exists: false } });
  expect(await fetchAppStorageFromCloud('a&b')).toMatchObject({ ok: false });
  // Deleting ignores the body, so the answer set last for this path is a success despite its `ok:
  // false`. The sync goes to the path without a query, for which no answer is set.
  expect(await deleteAppStorageFromCloud('a&b')).toBe(true);
  expect(await syncAppStorageToCloud('a&b', '1')).toBe(false);
});
