import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, type NativeScrollEvent, type ScrollViewInstance, TextInput } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';

/** When the keyboard rises over the field that is typed in, the screen scrolls as far as the field needs, and no further. */
export function useFieldInView(given?: Ref<ScrollViewInstance>) {
  const scroller = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  useImperativeHandle(given, () => scroller.current as ScrollViewInstance);

  useEffect(() => {
    // A browser has no such event, and scrolls by itself.
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      const screen = scroller.current;
      const field = TextInput.State.currentlyFocusedInput();
      if (!screen || !field) return;
      screen.measureInWindow((_left, top) =>
        field.measureInWindow((_x, y, _width, height) => {
          const hidden = Math.max(0, y + height + space.md - endCoordinates.screenY);
          // A field that is higher than the room keeps its beginning in view.
          const way = Math.min(hidden, y - top);
          if (way !== 0) screen.scrollTo({ y: Math.max(0, offset.current + way), animated: true });
        }),
      );
    });
    return () => shown.remove();
  }, []);

  return {
    scroller,
    noteScroll({ contentOffset }: NativeScrollEvent) {
      offset.current = contentOffset.y;
    },
  };
}
