/*
 * Checks that two leader rows give `makers: 2`, while the figures drawn from the voices, for which
 * no answer is set here, stay null rather than 0.
 */
import { WONDER_BOARD_PATH } from '@/kernel/bff/wonderland/wonderland';
import { server } from '@/testing/fake-server';
import { loadWonderCounts } from './counts';

test('a figure that the server has not told stays open', async () => {
  const leader = { id: 'm', handle: 'm', initial: 'M', avatar_colors: ['a', 'b'], earnings: 1 };
  const leaders = [1, 2].map((rank) => ({ ...leader, rank }));
  server.answer(WONDER_BOARD_PATH, { ok: true, data: { leaders } });
  expect(await loadWonderCounts()).toEqual({ ideas: null, makers: 2, echoes: null });
});
