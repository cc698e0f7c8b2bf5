/*
 * Runs the motion hooks without any view and reads their animated numbers at chosen moments. Each
 * test changes a prop by `rerender` and lets time pass, so its waits lie just before or after the
 * durations set in the hooks.
 */
import { renderHook } from '@testing-library/react-native';
import type { Animated } from 'react-native';
import { pass } from '@/testing/render-in-app';
import { useBreathMotion, useDriftMotion, useStatePulse } from './ambient-motion';
import { useRevealMotion, useSwapMotion } from './entry-motion';
import { usePresenceMotion } from './presence-motion';

// The native driver is not there in a test; without it the numbers move in the script.
const read = (value: unknown) => (value as Animated.Value & { __getValue(): number }).__getValue();

test('a layer called back before its exit ends stays; one that has left goes from the tree', async () => {
  const { result, rerender } = await renderHook(
    ({ visible }: { visible: boolean }) => usePresenceMotion(visible),
    { initialProps: { visible: true } },
  );
  await rerender({ visible: false });
  // The exit takes 180 ms, so this call back cuts it short; a run that did not finish must not
  // unmount the layer.
  await pass(100);
  await rerender({ visible: true });
  await pass(2000);
  expect(result.current.mounted).toBe(true);
  expect(read(result.current.value)).toBeCloseTo(1);

  await rerender({ visible: false });
  // 170 ms is just short of the exit's end, and 60 more go past it.
  await pass(170);
  expect(result.current.mounted).toBe(true);
  await pass(60);
  expect(result.current.mounted).toBe(false);
});

test('swapped content is simply there at first; what replaces it starts unseen', async () => {
  const { result, rerender } = await renderHook(
    ({ page }: { page: string }) => useSwapMotion(page),
    { initialProps: { page: 'a' } },
  );
  expect(read(result.current.opacity)).toBe(1);
  await rerender({ page: 'b' });
  // Not exactly 0, as the new number may already have begun to move.
  expect(read(result.current.opacity)).toBeLessThan(0.2);
  await pass(400);
  expect(read(result.current.opacity)).toBe(1);
});

test('a reveal waits for its delay, and plays again for a new trigger', async () => {
  const { result, rerender } = await renderHook(
    ({ id }: { id: number }) => useRevealMotion(id, 200),
    { initialProps: { id: 1 } },
  );
  // Still within the delay of 200 ms; the next wait ends at 680, after delay and motion together,
  // which take 560.
  await pass(180);
  expect(read(result.current.opacity)).toBe(0);
  await pass(500);
  expect(read(result.current.opacity)).toBe(1);
  await rerender({ id: 2 });
  expect(read(result.current.opacity)).toBe(0);
});

test('switched off, a breath is out, a drift rests where it was and a pulse is at full strength', async () => {
  const { result, rerender } = await renderHook(
    ({ active }: { active: boolean }) => ({
      breath: useBreathMotion(active),
      drift: useDriftMotion(8000, active),
      pulse: useStatePulse(active),
    }),
    { initialProps: { active: true } },
  );
  await pass(1000);
  // A quarter of the way through the drift's first half of 4000 ms, so it is caught in mid-course.
  const drifted = read(result.current.drift);
  expect(drifted).toBeGreaterThan(0);
  expect(read(result.current.breath)).toBeGreaterThan(0);
  await rerender({ active: false });
  await pass(1000);
  // The breath is set back to 0, while the drift is merely stopped. The pulse rests at 1, since 0
  // would leave placeholders at 0.45.
  expect(read(result.current.breath)).toBe(0);
  expect(read(result.current.drift)).toBeCloseTo(drifted, 2);
  expect(read(result.current.pulse)).toBe(1);
});
