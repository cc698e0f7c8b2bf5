import { renderHook } from '@testing-library/react-native';
import { pass } from '@/testing/render-in-app';
import { useCountdown } from './use-countdown';

test('counts down, follows another end at once, and ends at zero', async () => {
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
