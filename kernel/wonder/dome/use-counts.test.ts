import { act } from '@testing-library/react-native';
import { WONDER_BOARD_PATH } from '@/kernel/bff/wonderland/wonderland';
import { wonderLeaders } from '@/kernel/wonder/lists/community-list';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { useWonderCounts } from './use-counts';

test('a figure stays open until the server tells it, whoever has asked', async () => {
  const { result } = await renderHookInApp(useWonderCounts);
  await pass(50);
  expect(result.current).toEqual({ ideas: null, makers: null, echoes: null });
  const leader = { id: 'm', handle: 'm', initial: 'M', avatar_colors: ['a', 'b'], earnings: 1 };
  const leaders = [1, 2].map((rank) => ({ ...leader, rank }));
  server.answer(WONDER_BOARD_PATH, { ok: true, data: { leaders } });
  await act(() => wonderLeaders.read());
  expect(result.current).toEqual({ ideas: null, makers: 2, echoes: null });
});
