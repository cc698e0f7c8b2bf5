import { act } from '@testing-library/react-native';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { useRunStateSync } from './use-run-state-sync';

const PATH = '/v1/creation/apps/app_a/state';

async function open() {
  const { result, unmount } = await renderHookInApp(() => useRunStateSync('app_a'));
  return { ...result.current, unmount };
}
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const saved = () => server.received.map(({ body }) => body);

test('a burst is saved once, with its last state, even when the app has been left', async () => {
  server.answer(PATH, {});
  const { syncAppState, unmount } = await open();
  for (const n of [1, 2, 3]) {
    await pass(349);
    syncAppState({ n });
  }
  await unmount();
  await pass(349);
  expect(saved()).toEqual([]);
  await pass(1);
  expect(saved()).toEqual([
    {
      tenant_id: 'tenant_default',
      user_id: 'guest_anonymous',
      state_payload: { n: 3 },
      client_updated_at: Date.now(),
    },
  ]);
});

test.each([
  ['a state by itself', { items: [1] }, [{ items: [1] }]],
  ['a state below its name', { state: [1, 2] }, [[1, 2]]],
  ['a state that was emptied', { state: null }, [{}]],
  ['nothing', null, []],
])('%s is saved', async (_, state, sent) => {
  server.answer(PATH, {});
  const { syncAppState } = await open();
  syncAppState(state);
  await pass(350);
  expect(saved()).toEqual(
    sent.map((payload) => expect.objectContaining({ state_payload: payload })),
  );
});

test('a state that could not be read is not replaced unseen', async () => {
  const handBack = jest.fn();
  const { result } = await renderHookInApp(() => useRunStateSync('app_a', handBack));
  const posts = () => server.received.filter(({ body }) => body);
  server.answer(PATH, {});
  server.answer(`${PATH}?tenant_id=tenant_default`, {}, 503);
  expect(await result.current.pullAppState()).toBeNull();
  result.current.syncAppState({ n: 1 });
  await pass(350);
  expect(posts()).toEqual([]);

  server.answer(`${PATH}?tenant_id=tenant_default`, { state: { n: 7 } });
  result.current.syncAppState({ n: 1 });
  await pass(350);
  expect([posts(), handBack.mock.calls]).toEqual([[], [[{ n: 7 }]]]);
  result.current.syncAppState({ n: 8 });
  await pass(350);
  expect(posts()).toHaveLength(1);
});

test('what a guest did is not saved as that of the account that signs in', async () => {
  server.answer(PATH, {});
  const { syncAppState } = await open();
  syncAppState({ n: 1 });
  await act(async () => signInAs('ana'));
  await pass(350);
  expect(saved()).toEqual([]);
});

test.each([
  ['the state', 200, { state: { n: 1 } }, { n: 1 }],
  ['a list', 200, { state: [1] }, [1]],
  ['the state by its other name', 200, { state: null, state_payload: { n: 2 } }, { n: 2 }],
  ['an envelope', 200, { ok: true, data: { n: 3 } }, { n: 3 }],
  ['no state', 200, { state: null }, null],
  ['nothing', 200, '', null],
  ['a refusal', 500, { state: { n: 1 } }, null],
])('a page gets back %s', async (_, status, body, state) => {
  server.answer(`${PATH}?tenant_id=tenant_default`, body, status);
  expect(await (await open()).pullAppState()).toEqual(state);
});
