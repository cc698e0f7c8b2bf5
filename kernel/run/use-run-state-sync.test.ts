/*
 * Runs useRunStateSync in a rendered hook against a fake server that plays the account's state
 * endpoint, with the clock moved by hand. Each test gets an app id of its own from newApp and
 * opens one or more runs of that app. What reached the account is read from saved and state, and
 * what was given back to the page from the handed mock.
 */
import { act } from '@testing-library/react-native';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { useRunStateSync } from './use-run-state-sync';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const rows = (...ids: string[]) => ({ things: ids.map((id) => ({ id })) });

/**
 * Gives every newApp call a new id, so that a state one test leaves on the device is not found by
 * the next.
 */
let apps = 0;

/** An app's state in the account, and the run of that app on this device. */
function newApp(state: unknown = null) {
  apps += 1;
  const appId = `app_${apps}`;
  const account = { state, isReached: true, saved: [] as unknown[] };
  server.responders.set(`/v1/creation/apps/${appId}/state`, ({ method, body }) => {
    if (!account.isReached) throw new TypeError('Network request failed');
    if (method === 'GET') return { body: { state: account.state } };
    // A save replaces the whole state, so any joining that a test sees was done on the device.
    account.state = (body as { state_payload: unknown }).state_payload;
    account.saved.push(body);
    return { body: { ok: true } };
  });
  const open = async () => {
    const handed = jest.fn();
    const { result, unmount } = await renderHookInApp(() => useRunStateSync(appId, handed));
    return { ...result.current, unmount, handed };
  };
  return { account, open };
}

beforeEach(() => {
  signInAs('ana');
});

test('a burst is saved once, with its last state, even when the app has been left', async () => {
  const { account, open } = newApp();
  const { syncAppState, unmount } = await open();
  // The saves fall at 349, 698 and 1047 ms, and each cancels the timer before it with 1 ms left.
  // The last timer runs out at 1397 ms, after the unmount.
  for (const n of [1, 2, 3]) {
    await pass(349);
    syncAppState({ n });
  }
  await unmount();
  await pass(349);
  expect(account.saved).toEqual([]);
  await pass(1);
  expect(account.saved).toEqual([
    {
      tenant_id: 'tenant_default',
      user_id: 'ana',
      state_payload: { n: 3 },
      client_updated_at: Date.now(),
    },
  ]);
});

// textOf turns { state: null } into {}, while a bare null is stopped by the check in syncAppState
// and sends nothing.
test.each([
  ['a state by itself', { items: [1] }, [{ items: [1] }]],
  ['a state below its name', { state: [1, 2] }, [[1, 2]]],
  ['a state that was emptied', { state: null }, [{}]],
  ['nothing', null, []],
])('%s is saved', async (_, state, sent) => {
  const { account, open } = newApp();
  (await open()).syncAppState(state);
  await pass(350);
  expect(account.saved).toEqual(
    sent.map((payload) => expect.objectContaining({ state_payload: payload })),
  );
});

test('what was done without a network is there at the next run, and joins what other devices did', async () => {
  const { account, open } = newApp(rows('a'));
  const first = await open();
  expect(await first.pullAppState()).toEqual(rows('a'));
  account.isReached = false;
  first.syncAppState(rows('a', 'offline'));
  await pass(350);
  await first.unmount();

  const { pullAppState, handed } = await open();
  expect(await pullAppState()).toEqual(rows('a', 'offline'));
  await act(settle);
  account.state = rows('a', 'there');
  account.isReached = true;
  // The device has a state, so pull returns it without waiting. The account's new row comes later,
  // through handed.
  expect(await pullAppState()).toEqual(rows('a', 'offline'));
  await act(settle);
  expect(handed.mock.calls).toEqual([[rows('a', 'there', 'offline')]]);
  expect(account.state).toEqual(rows('a', 'there', 'offline'));
});

test('one tick before the account has answered does not put the page’s start list in its place', async () => {
  const start = {
    things: [
      { id: 'a', done: false },
      { id: 'b', done: false },
    ],
  };
  const ticked = {
    things: [
      { id: 'a', done: true },
      { id: 'b', done: false },
    ],
  };
  const own = {
    things: [
      { id: 'b', done: true },
      { id: 'c', done: true },
    ],
  };
  const { account, open } = newApp(own);
  account.isReached = false;
  const { pullAppState, syncAppState, handed } = await open();
  expect(await pullAppState()).toBeNull();
  // Compared with start, only a has changed. So a is taken from the page, b keeps the account's
  // done: true, and c stays.
  syncAppState(ticked, start);
  account.isReached = true;
  await pass(350);
  const joined = { things: [{ id: 'a', done: true }, ...own.things] };
  expect([account.state, handed.mock.calls]).toEqual([joined, [[joined]]]);
});

test('each account has a state of its own', async () => {
  const { account, open } = newApp();
  const { syncAppState, pullAppState } = await open();
  syncAppState({ n: 1 });
  // The account changes within the 350 ms of quiet, so the state of ana must not be sent, and pull
  // must find nothing for ben.
  await act(async () => signInAs('ben'));
  await pass(350);
  expect([account.saved, await pullAppState()]).toEqual([[], null]);
});
