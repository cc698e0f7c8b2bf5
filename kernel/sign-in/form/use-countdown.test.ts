/*
 * Runs the countdown on a faked clock to pin down its rounding, its change of target and its stop
 * at zero.
 */
import { renderHook } from '@testing-library/react-native';
import { pass } from '@/testing/render-in-app';
import { otpHoldFor } from './otp-code';
import { useCountdown } from './use-countdown';

test('counts down, follows another end at once, and ends at zero', async () => {
  // 2100 ms round up to 3 seconds; after 1500 ms the remaining 600 give 1.
  const end = Date.now() + 2100;
  const { result, rerender } = await renderHook(
    ({ until }: { until: number }) => useCountdown(until),
    {
      initialProps: { until: end },
    },
  );
  expect(result.current).toBe(3);
  await pass(1500);
  expect(result.current).toBe(1);
  await rerender({ until: 0 });
  expect(result.current).toBe(0);
  await rerender({ until: end });
  expect(result.current).toBe(1);
  await pass(1000);
  expect(result.current).toBe(0);
});

test('the wait for another code doesn’t grow with a clock that was set back', async () => {
  const { until } = otpHoldFor('ana@example.com');
  const { result } = await renderHook(() => useCountdown(until));
  expect(result.current).toBe(60);
  // Counted plainly, an hour back would turn 60 seconds into 3660; the next tick must give 0
  // instead.
  jest.setSystemTime(Date.now() - 3_600_000);
  await pass(500);
  expect(result.current).toBe(0);
});
