/*
 * Checks that a stored mode is there by the time the hook calls its mode known.
 */
import { act } from '@testing-library/react-native';
import { device } from '@/testing/fake-device';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { useCreateModeLane } from './use-mode-lane';

test('who last looked at the history never sees the studio first', async () => {
  device.values.set('orvanta.create.mode.u.ana', 'history');
  // Gathers each mode drawn while `isKnown` holds, so even a single early render with `create`
  // would stay in the set and fail the test.
  const drawn = new Set<string>();
  await renderHookInApp(
    () => {
      const { mode, isKnown } = useCreateModeLane('ana');
      if (isKnown) drawn.add(mode);
    },
    { userId: 'ana', address: '/create' },
  );
  await act(settle);
  expect([...drawn]).toEqual(['history']);
});
