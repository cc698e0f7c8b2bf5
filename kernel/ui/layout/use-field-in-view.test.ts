import { act, renderHook } from '@testing-library/react-native';
import { Keyboard, type NativeScrollEvent, TextInput } from 'react-native';
import { useFieldInView } from './use-field-in-view';

afterEach(() => jest.restoreAllMocks());

/**
 * Answers at once, so the nested measuring is done before `show` returns.
 */
const at = (top: number, height: number) => ({
  measureInWindow: (tell: (...frame: number[]) => void) => tell(0, top, 300, height),
});

// A screen that begins at 80, with a keyboard from 400 down.
test.each([
  ['in view', at(233, 88), null],
  ['half under the keyboard', at(350, 88), 210],
  ['higher than the room', at(100, 600), 180],
  ['scrolled out at the top', at(20, 88), 100],
])('a field %s is brought into view, and no further', async (_, field, scrolledTo) => {
  // Replaced by the hook's own listener once its effect subscribes.
  let show = (_event: object) => {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((_name, listener) => {
    show = listener as typeof show;
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const { result } = await renderHook(() => useFieldInView());
  const scrollTo = jest.fn();
  result.current.scroller.current = { ...at(80, 560), scrollTo } as never;
  // Targets count from this offset. The high field starts 20 below the screen's top, so 160 + 20 =
  // 180; the one above it starts 60 too high, so 160 - 60 = 100.
  result.current.noteScroll({ contentOffset: { x: 0, y: 160 } } as NativeScrollEvent);
  await act(async () => show({ endCoordinates: { screenY: 400 } }));
  expect(scrollTo.mock.calls).toEqual(
    scrolledTo === null ? [] : [[{ y: scrolledTo, animated: true }]],
  );
});
