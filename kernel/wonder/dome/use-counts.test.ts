/*
 * Runs the hook through an unanswered start and a return of the network, and expects the makers to
 * go from null to 2 while the voices' figures stay null.
 */
import { act } from '@testing-library/react-native';
import { WONDER_BOARD_PATH } from '@/kernel/bff/wonderland/wonderland';
import { tellConnection } from '@/testing/fake-connection';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { useWonderCounts } from './use-counts';

test('a figure stays open until the server tells it, which is asked again once the network is back', async () => {
  const { result } = await renderHookInApp(useWonderCounts);
  await pass(50);
  expect(result.current).toEqual({ ideas: null, makers: null, echoes: null });
  const leader = { id: 'm', handle: 'm', initial: 'M', avatar_colors: ['a', 'b'], earnings: 1 };
  const leaders = [1, 2].map((rank) => ({ ...leader, rank }));
  // Set after the first wait, so the 2 shows that the lists were read again.
  server.answer(WONDER_BOARD_PATH, { ok: true, data: { leaders } });
  // The network must first go away, or there would be no return to react to.
  await act(() => tellConnection(false));
  await act(() => tellConnection(true));
  await pass(50);
  expect(result.current).toEqual({ ideas: null, makers: 2, echoes: null });
});
