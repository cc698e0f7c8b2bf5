import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardEvent, useWindowDimensions } from 'react-native';
import { IS_HARMONY } from '@/kernel/platform/flags';

const SHOWS = [
  'keyboardWillShow',
  'keyboardDidShow',
  'keyboardWillChangeFrame',
  'keyboardDidChangeFrame',
] as const;
const HIDES = ['keyboardWillHide', 'keyboardDidHide'] as const;

/**
 * The room to leave at the bottom for the keyboard. It comes on top of the phone's own bar, which the reported height
 * leaves out.
 */
export function useKeyboardInset(enabled = true): number {
  const [height, setHeight] = useState(0);
  const windowHeight = useWindowDimensions().height;

  useEffect(() => {
    if (!enabled) return;
    const onShow = (event: KeyboardEvent) => {
      const next = Math.round(event.endCoordinates?.height ?? 0);
      if (Number.isFinite(next) && next > 0) setHeight(next);
    };
    const listeners = [
      ...SHOWS.map((name) => Keyboard.addListener(name, onShow)),
      ...HIDES.map((name) => Keyboard.addListener(name, () => setHeight(0))),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
      setHeight(0);
    };
  }, [enabled]);

  return enabled ? insetIn(windowHeight, height) : 0;
}

function insetIn(windowHeight: number, height: number): number {
  if (height === 0 || IS_HARMONY) return height;
  // Where the system shrinks the window for the keyboard, the room is there already.
  return Dimensions.get('screen').height - windowHeight > height / 2 ? 0 : height;
}
