import { useEffect, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';

/** Takes the focus when a surface opens: react-native-web would give it to the scrim, the first thing it finds. */
export function DialogStart() {
  const start = useRef<ViewInstance>(null);
  useReturnedFocus();
  const uncover = useRef<() => void>(null);
  useEffect(() => {
    // Waits until the modal has noted what had the focus before, since it gives the focus back at the end.
    const timer = setTimeout(() => {
      start.current?.focus();
      uncover.current = coverOthers(start.current);
    });
    return () => clearTimeout(timer);
  }, []);
  // Uncovers the windows below before one of them gets the focus back.
  useLayoutEffect(() => () => uncover.current?.(), []);
  return <View ref={start} tabIndex={-1} style={{ outlineWidth: 0 }} />;
}

/** Hides the windows below from screen readers: react-native-web only takes the role of a dialog from them. */
function coverOthers(start: unknown): () => void {
  if (!(start instanceof HTMLElement)) return () => {};
  const windows = document.querySelectorAll('[aria-modal]:not([aria-hidden])');
  const below = [...windows].filter((window) => !window.contains(start));
  for (const window of below) window.setAttribute('aria-hidden', 'true');
  return () => {
    for (const window of below) window.removeAttribute('aria-hidden');
  };
}

/**
 * Gives the focus back when a modal closes. One that opens as it mounts may have noted its own scrim, and the focus
 * would be nowhere.
 */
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
