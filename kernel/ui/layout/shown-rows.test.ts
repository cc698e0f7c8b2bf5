/*
 * Takes `useShownRows` through growing, folding and a change of its key, with 25 rows in steps of
 * 10.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useShownRows } from './use-shown-rows';

const ITEMS = Array.from({ length: 25 }, (_, at) => at);

test('a list grows by steps, folds, and starts anew under another key', async () => {
  const { result, rerender } = await renderHook(
    ({ key }: { key: string }) => useShownRows(ITEMS, 10, key),
    { initialProps: { key: 'all' } },
  );
  const seen = () => [result.current.rows.length, result.current.left, result.current.expanded];
  expect(seen()).toEqual([10, 15, false]);
  await act(async () => {
    result.current.grow();
    // Both presses fall before the next draw, yet they add up: 10, 20, 30. As 30 is more than 25,
    // the list itself comes back, not a copy.
    expect(result.current.grow()).toBe(ITEMS);
  });
  expect(seen()).toEqual([25, 0, true]);
  await act(async () => result.current.fold());
  expect(seen()).toEqual([10, 15, false]);
  // Grows to 20 first, so that the new key has something to reset.
  await act(async () => {
    result.current.grow();
  });
  await rerender({ key: 'mine' });
  expect(seen()).toEqual([10, 15, false]);
});
