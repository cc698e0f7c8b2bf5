import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { subscribeForegroundLeave, subscribeForegroundReturn } from './foreground';
import { useRereadOnReturn } from './return-hooks';

let report: (state: string) => void = () => undefined;
const release = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  release.mockClear();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    report = listener as typeof report;
    return { remove: release } as unknown as ReturnType<typeof AppState.addEventListener>;
  });
});

function away(ms: number): void {
  report('background');
  jest.advanceTimersByTime(ms);
  report('active');
}

test('each stay in the background gives one leave and one return', () => {
  const leave = jest.fn();
  const back = jest.fn();
  const stops = [subscribeForegroundLeave(leave), subscribeForegroundReturn(back)];
  report('active');
  report('inactive');
  report('active');
  expect(back).not.toHaveBeenCalled();

  report('background');
  jest.advanceTimersByTime(30_000);
  away(60_000);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(back.mock.calls).toEqual([[90_000]]);

  report('background');
  for (const stop of stops) stop();
  expect(release).toHaveBeenCalledTimes(1);
  const late = jest.fn();
  const stop = subscribeForegroundReturn(late);
  report('active');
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
  await act(async () => away(59_000));
  expect(reads).toEqual([]);
  await act(async () => away(60_000));
  expect(reads).toEqual(['newest']);
  await unmount();
  expect(release).toHaveBeenCalledTimes(1);
});
