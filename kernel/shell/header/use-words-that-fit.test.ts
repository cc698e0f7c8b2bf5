import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useWordsThatFit } from './use-words-that-fit';

const wide = (width: number) => ({ nativeEvent: { layout: { width } } }) as LayoutChangeEvent;

test('a line whose words have changed while it was hidden is measured when it is seen again', async () => {
  const { result, rerender } = await renderHook((text: string) => useWordsThatFit(text, 2), {
    initialProps: '1,280 credits',
  });
  const widths = async (...told: number[]) => {
    for (const width of told) await act(async () => result.current.noteWidth(wide(width)));
    return result.current.leftOut;
  };
  await act(async () => result.current.noteRoom(wide(100)));
  expect(await widths(130, 90)).toBe(1);

  await rerender('1,268 credits');
  await act(async () => result.current.noteRoom(wide(0)));
  expect(await widths(0)).toBe(0);
  expect(await widths(130, 110)).toBe(2);
});

test('a width that is told twice leaves out no further word', async () => {
  const { result } = await renderHook(() => useWordsThatFit('1,280 credits', 4));
  await act(async () => result.current.noteRoom(wide(100)));
  for (const width of [130, 110, 110, 90, 90]) {
    await act(async () => result.current.noteWidth(wide(width)));
  }
  expect(result.current.leftOut).toBe(2);
});
