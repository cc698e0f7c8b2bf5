import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useWordsThatFit } from './use-words-that-fit';

const wide = (width: number) => ({ nativeEvent: { layout: { width } } }) as LayoutChangeEvent;

/** A line in a room of 100, which tells how many words it leaves out after these widths. */
async function draw(first: { words: string; figure: string }) {
  const { result, rerender } = await renderHook((line: typeof first) => useWordsThatFit(line, 4), {
    initialProps: first,
  });
  await act(async () => result.current.noteRoom(wide(100)));
  return {
    rerender,
    room: (width: number) => act(async () => result.current.noteRoom(wide(width))),
    async widths(...told: number[]) {
      for (const width of told) await act(async () => result.current.noteWidth(wide(width)));
      return result.current.leftOut;
    },
  };
}

test('a line whose words have changed while it was hidden is measured when it is seen again', async () => {
  const { rerender, room, widths } = await draw({ words: 'credits', figure: '1,280' });
  expect(await widths(130, 90)).toBe(1);

  await rerender({ words: 'Guthaben', figure: '1,280' });
  await room(0);
  expect(await widths(0)).toBe(0);
  expect(await widths(140, 110, 95)).toBe(2);
});

test('a width that is told twice leaves out no further word', async () => {
  const { widths } = await draw({ words: 'credits', figure: '1,280' });
  expect(await widths(130, 110, 110, 90, 90)).toBe(2);
});

test('another figure is never drawn with more words than there is room for', async () => {
  const { rerender, widths } = await draw({ words: 'credits', figure: '1,280' });
  expect(await widths(130, 110, 90)).toBe(2);

  for (const [figure, begun, told, ended] of [
    ['1,270', 2, [90], 2],
    ['11,270', 2, [97], 2],
    ['911,270', 2, [104, 84], 3],
    // The words that it has room for come back at once.
    ['70', 3, [50], 1],
  ] as const) {
    await rerender({ words: 'credits', figure });
    expect([figure, await widths(), await widths(...told)]).toEqual([figure, begun, ended]);
  }
});
