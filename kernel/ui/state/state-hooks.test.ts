/*
 * Checks the hooks and pickers that decide when data may reach a screen. Loads are settled by hand
 * through deferred promises, so the test sets the order in which they end. Notes are driven by
 * rendering anew with another answer from the resolver, and the pickers are called as plain
 * functions.
 */
import { act, renderHook } from '@testing-library/react-native';
import {
  pickCommunityRows,
  pickSurfaceRows,
  surfaceForList,
  surfaceForValue,
} from './surface-pick';
import { useLaterNote } from './use-later-note';
import { useLatestRun } from './use-latest-run';

/**
 * The promise runs its callback at once, so both functions are set by the time they are returned.
 */
function deferred<T>() {
  let resolve!: (value: T) => void;
  let reject!: (error: Error) => void;
  const promise = new Promise<T>((done, fail) => {
    resolve = done;
    reject = fail;
  });
  return { promise, resolve, reject };
}

test('of two loads only the one started last applies, whichever ends first', async () => {
  const { result, unmount } = await renderHook(() => useLatestRun());
  const run = result.current;
  const [first, second, third] = [deferred<string>(), deferred<string>(), deferred<string>()];
  const heard: string[] = [];
  const apply = (text: string) => heard.push(text);
  const fail = () => heard.push('failed');

  // Both start before either ends: the first holds ticket 1 while the last is 2, so its late
  // failure goes unheard too.
  const runs = [run(() => first.promise, apply, fail), run(() => second.promise, apply, fail)];
  second.resolve('second');
  first.reject(new Error('late'));
  await Promise.all(runs);
  expect(heard).toEqual(['second']);

  // A load that throws before it gives a promise is caught the same way; with no error handler,
  // nothing is heard and the run still resolves.
  await run(() => {
    throw new Error('at once');
  }, apply);
  await run(() => Promise.reject(new Error('down')), apply, fail);
  expect(heard).toEqual(['second', 'failed']);

  // This is the latest run, so only the unmounting can keep its result away.
  const left = run(() => third.promise, apply, fail);
  await unmount();
  third.resolve('third');
  await left;
  expect(heard).toEqual(['second', 'failed']);
});

test('a note waits for its target and is handed over once', async () => {
  const apply = jest.fn();
  const { result, rerender } = await renderHook(
    ({ hit }: { hit: boolean | null }) => useLaterNote(apply, () => hit),
    { initialProps: { hit: null as boolean | null } },
  );
  const note = result.current;
  await act(async () => note('dogs'));
  // Replaces "dogs", as only one note is held. Its trailing space survives, for trimming only
  // tells whether a note is blank.
  await act(async () => note('cats '));
  expect(apply).not.toHaveBeenCalled();
  // False is a target like any other; only null and undefined keep a note waiting. By the next
  // drawing the note is gone, so true is never handed over.
  await rerender({ hit: false });
  await rerender({ hit: true });
  expect(apply.mock.calls).toEqual([['cats ', false]]);
  expect(result.current).toBe(note);
});

test('a blank note withdraws the one that waits', async () => {
  const apply = jest.fn();
  const { result, rerender } = await renderHook(
    ({ hit }: { hit: boolean | null }) => useLaterNote(apply, () => hit),
    { initialProps: { hit: null as boolean | null } },
  );
  await act(async () => result.current('dogs'));
  await act(async () => result.current('  '));
  await rerender({ hit: true });
  expect(apply).not.toHaveBeenCalled();
});

test('live data shows first; without it the signed-in see their own emptiness, guests the showcase', () => {
  // Zero is a live value: a single value is missing only when null or undefined, a list also when
  // it has no rows.
  expect([surfaceForList(false, ['a']), surfaceForValue(false, 0)]).toEqual(['live', 'live']);
  expect([surfaceForList(true, []), surfaceForValue(true, null)]).toEqual(['empty', 'empty']);
  expect([surfaceForList(false, null), surfaceForValue(false, undefined)]).toEqual([
    'showcase',
    'showcase',
  ]);
  expect(pickSurfaceRows(true, ['show'], [])).toEqual([]);
  expect(pickSurfaceRows(false, ['show'], null)).toEqual(['show']);
  expect(pickCommunityRows(['show'], ['live'])).toEqual(['live']);
});
