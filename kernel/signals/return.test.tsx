/*
 * Checks the foreground signals directly, then through the hook that rereads on return. Both tests
 * drive a faked app state together with Jest's clock, so the length of an absence is exact. Each
 * ends by checking that no app state listener is left behind.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appStateListeners, leaveFor, tellAppState } from '@/testing/fake-foreground';
import { subscribeForegroundLeave, subscribeForegroundReturn } from './foreground';
import { useRereadOnReturn } from './return-hooks';

test('each stay in the background gives one leave and one return', () => {
  const leave = jest.fn();
  const back = jest.fn();
  const stops = [subscribeForegroundLeave(leave), subscribeForegroundReturn(back)];
  tellAppState('active');
  tellAppState('inactive');
  tellAppState('active');
  expect(back).not.toHaveBeenCalled();

  tellAppState('background');
  jest.advanceTimersByTime(30_000);
  leaveFor(60_000);
  expect(leave).toHaveBeenCalledTimes(1);
  // The 30,000 ms before leaveFor and its own 60,000 make one stay of 90,000.
  expect(back.mock.calls).toEqual([[90_000]]);

  tellAppState('background');
  for (const stop of stops) stop();
  expect(appStateListeners()).toBe(0);
  const late = jest.fn();
  const stop = subscribeForegroundReturn(late);
  tellAppState('active');
  // An absence that began while nobody listened is not reported to a later subscriber.
  expect(late).not.toHaveBeenCalled();
  stop();
});

test('a screen reads again after a longer absence, with its newest function, and not on mount', async () => {
  const reads: string[] = [];
  const { rerender, unmount } = await renderHook(
    ({ name }: { name: string }) => useRereadOnReturn(() => reads.push(name)),
    { initialProps: { name: 'first' } },
  );
  await rerender({ name: 'newest' });
  await act(async () => leaveFor(59_000));
  expect(reads).toEqual([]);
  // 59,000 ms fell short of the default 60,000; exactly 60,000 is enough.
  await act(async () => leaveFor(60_000));
  expect(reads).toEqual(['newest']);
  await unmount();
  expect(appStateListeners()).toBe(0);
});
