/*
 * Checks the delayed dismissal after a blur, the inset while the keyboard is shown and the sorting
 * of key targets. Keyboard and Dimensions are spied on, so the test itself plays the events. The
 * blur cases need fake timers to be on already, since they move time by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Dimensions, Keyboard } from 'react-native';
import { isKeyEatingTarget, isTypingTarget } from './key-targets';
import { dismissKeyboardOnBlur, notifyInputFocus } from './keyboard';
import { useKeyboardInset } from './use-keyboard-inset';

// Puts the real methods back, so that no spy reaches into the next test.
afterEach(() => jest.restoreAllMocks());

// The second column is the time of the focus relative to the blur, negative when it comes first
// and null for none. Of the third, the body only uses whether it is null: no dismissal, or exactly
// one.
test.each([
  ['blur', null, 80],
  ['blur, then focus 20 ms later', 20, null],
  ['focus, then blur 10 ms later', -10, null],
  ['focus, then blur 50 ms later', -50, 80],
])('%s', (_, focusAfter, hidesAfter) => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockReturnValue(undefined);
  if (focusAfter !== null && focusAfter < 0) {
    notifyInputFocus();
    jest.advanceTimersByTime(-focusAfter);
  }
  dismissKeyboardOnBlur();
  if (focusAfter !== null && focusAfter > 0) {
    jest.advanceTimersByTime(focusAfter);
    notifyInputFocus();
  }
  // This is 79 ms after the blur, or 99 ms where a focus came 20 ms later; nothing may be
  // dismissed yet.
  jest.advanceTimersByTime(79);
  expect(dismiss).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(dismiss).toHaveBeenCalledTimes(hidesAfter === null ? 0 : 1);
});

test('the inset follows the keyboard, except where the window already shrank for it', async () => {
  const hear: Record<string, (event: unknown) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    hear[name] = listener as (event: unknown) => void;
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  // Read before the spy takes over, since the mock then answers alike for window and screen.
  const { height } = Dimensions.get('window');
  const screenHeight = jest.spyOn(Dimensions, 'get');
  screenHeight.mockReturnValue({ width: 400, height, scale: 1, fontScale: 1 });
  const { result } = await renderHook(() => useKeyboardInset());
  const show = (endCoordinates?: { height: number }) =>
    act(async () => hear.keyboardDidShow?.({ endCoordinates }));

  // 300.4 must arrive as a whole 300, and the event without coordinates after it must leave that
  // value alone.
  await show({ height: 300.4 });
  expect(result.current).toBe(300);
  await show();
  expect(result.current).toBe(300);
  // A screen 200 taller than the window stands for a window that has already shrunk, so a keyboard
  // of 320 must give no inset.
  screenHeight.mockReturnValue({ width: 400, height: height + 200, scale: 1, fontScale: 1 });
  await show({ height: 320 });
  expect(result.current).toBe(0);
  await act(async () => hear.keyboardDidHide?.({}));
  expect(result.current).toBe(0);
});

// The range input and the select are the cases where the two answers differ: they take no text but
// need the arrows.
test.each([
  [{ tagName: 'INPUT', type: 'text' }, true, true],
  [{ tagName: 'input' }, true, true],
  [{ tagName: 'TEXTAREA' }, true, true],
  [{ tagName: 'DIV', isContentEditable: true }, true, true],
  [{ tagName: 'INPUT', type: 'range' }, false, true],
  [{ tagName: 'SELECT' }, false, true],
  [{ tagName: 'INPUT', type: 'checkbox' }, false, false],
  [{ tagName: 'DIV' }, false, false],
  [null, false, false],
])('%j types: %s, eats arrow keys: %s', (target, types, eats) => {
  expect([isTypingTarget(target), isKeyEatingTarget(target)]).toEqual([types, eats]);
});
