/*
 * Tests the hook behind the follow button together with the posts it causes, against a fake
 * server. Two tests tap through the hook, while the last calls the sync function directly, so that
 * a post is left waiting when the account changes.
 */
import { act } from '@testing-library/react-native';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { loadWonderFollows } from './likes-and-follows';
import { syncWonderFollow } from './sync-taps';
import { useWonderTaps, WONDER_FOLLOWS } from './use-taps';

const PATH = '/api/v1/wonder/users/mira/follow';
/**
 * Takes the first value of each body, so the list shows in which order follows and unfollows
 * arrived.
 */
const posted = () =>
  server.received
    .filter(({ path }) => path === PATH)
    .map(({ body }) => Object.values(body as object)[0]);

test('what is undone reaches the server after what it undoes, and the button shows it at once', async () => {
  server.answer(PATH, { ok: true });
  const { result } = await renderHookInApp(() => useWonderTaps(WONDER_FOLLOWS));
  await pass(50);
  const tap = (on: boolean) =>
    act(() => result.current.tap('mira', on, { done: `${on}`, undo: 'Undo' }));
  await tap(true);
  expect(result.current.ids).toEqual({ mira: true });
  await tap(false);
  expect(result.current.ids).toEqual({});
  await pass(50);
  expect(toasts()).toEqual(['true', 'false']);

  // The last toast belongs to the second tap, so its "Undo" follows mira again and posts a third
  // time, with true.
  await act(() => lastToast()?.action?.onPress());
  await pass(50);
  expect(posted()).toEqual([true, false, true]);
  expect(result.current.ids).toEqual({ mira: true });
  expect(await loadWonderFollows()).toEqual({ mira: true });
});

test('what the device has not taken is neither told as done nor posted', async () => {
  const { result } = await renderHookInApp(() => useWonderTaps(WONDER_FOLLOWS));
  await pass(50);
  const before = result.current.ids;
  // The sync gives null for this id of 81 characters, so the hook warns and loads the set again.
  await act(() => result.current.tap('x'.repeat(81), true, { done: 'Done' }));
  await pass(50);
  expect(toasts()).toEqual([expect.not.stringMatching('Done')]);
  expect(result.current.ids).toEqual(before);
  expect(server.received).toEqual([]);
});

test('what still waits to be told when the account changes is not told as the next one', async () => {
  signInAs('ana');
  let answer = () => {};
  const waits = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // The first post stays unanswered until `answer` is called, which keeps the second one in line
  // behind it.
  server.responders.set(PATH, () => waits.then(() => ({ body: { ok: true } })));
  await syncWonderFollow('mira', true);
  await syncWonderFollow('mira', false);
  signInAs('ben');
  await act(async () => answer());
  await pass(50);
  expect(posted()).toEqual([true]);
});
