/*
 * Checks the two halves of a sheet change: `useSheetFrames`, which times the windows, and
 * `showSheet`, which works out the next state. The first test steps the hook through kinds with
 * fake timers, the second calls `showSheet` on plain states.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ChromeSheetKind } from '@/kernel/surfaces/chrome/chrome-kinds';
import { NO_SHEETS, showSheet } from './shown-sheets';
import { useSheetFrames } from './use-sheet-frames';

const follow = (kind: ChromeSheetKind | null) =>
  renderHook<ReturnType<typeof useSheetFrames>, { kind: ChromeSheetKind | null }>(
    (props) => useSheetFrames(props.kind),
    { initialProps: { kind } },
  );

test('the checkout waits for the exit of the drawer, but not for ever', async () => {
  const { result, rerender } = await follow('settings');
  // Both kinds live in the drawer, so there is no exit to wait for.
  await rerender({ kind: 'appearance' });
  expect(result.current.visible).toBe('drawer');
  await rerender({ kind: 'vip' });
  expect(result.current.visible).toBeNull();
  await act(async () => result.current.exited('drawer'));
  expect(result.current.visible).toBe('checkout');

  await rerender({ kind: 'auth' });
  // No exit is reported this time. At 459 ms the drawer still waits, and one more millisecond
  // reaches the limit of 460.
  await act(async () => jest.advanceTimersByTime(459));
  expect(result.current.visible).toBeNull();
  await act(async () => jest.advanceTimersByTime(1));
  expect(result.current.visible).toBe('drawer');
  // The checkout's late word must not take the drawer away.
  await act(async () => result.current.exited('checkout'));
  expect(result.current.visible).toBe('drawer');
});

test('a sheet that goes keeps its look, and the next one starts outside the lab', () => {
  const settings = { ...showSheet(NO_SHEETS, 'settings', true), labOpen: true };
  const leaving = showSheet(settings, null, false);
  expect(leaving).toMatchObject({ drawer: 'settings', drawerCanGoBack: true, labOpen: true });
  expect(showSheet(leaving, 'settings', false).labOpen).toBe(false);
  // The checkout has a field of its own, so the drawer beneath keeps `settings` while it leaves.
  expect(showSheet(settings, 'vip', true)).toMatchObject({ drawer: 'settings', checkout: 'vip' });
});
