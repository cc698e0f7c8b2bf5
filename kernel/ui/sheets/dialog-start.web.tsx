import { useEffect, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';

/** Takes the focus when a surface opens: react-native-web would give it to the scrim, the first thing it finds. */
export function DialogStart() {
  const start = useRef<ViewInstance>(null);
  useReturnedFocus();
  useEffect(() => {
    // After the modal has noted what had the focus before, since it gives it back at the end.
    const timer = setTimeout(() => start.current?.focus());
    return () => clearTimeout(timer);
  }, []);
  return <View ref={start} tabIndex={-1} style={{ outlineWidth: 0 }} />;
}

/** A modal that opens as it mounts may note its own scrim instead, and at the end the focus would be nowhere. */
function useReturnedFocus(): void {
  useLayoutEffect(() => {
    const before = document.activeElement;
    return () => {
      setTimeout(() => {
        const isNowhere = document.activeElement === document.body;
        if (isNowhere && before instanceof HTMLElement) before.focus();
      });
    };
  }, []);
}
