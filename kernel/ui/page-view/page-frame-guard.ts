import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

type FrameRef = RefObject<HTMLIFrameElement | null>;

const LOOK_MS = 50;

/**
 * A covered page can still take the focus, and would get what people type into the sheet over it or into another app.
 * One that does is hidden, and the focus goes back. One that takes it again is closed. Both last as long as something
 * covers it.
 */
export function useFocusGuard(
  frame: FrameRef,
  isCovered: boolean,
  reopen: () => void,
): 'shown' | 'hidden' | 'closed' {
  const [state, setState] = useState<'shown' | 'hidden' | 'closed'>('shown');
  if (state === 'hidden' && !isCovered) setState('shown');

  const open = useEffectEvent(reopen);
  useEffect(() => {
    if (state === 'closed' && !isCovered) open();
  }, [state, isCovered]);

  const isWatched = isCovered && state !== 'closed';
  useEffect(() => {
    if (!isWatched) return;
    /** Who had the focus last. It may be the page, from before it was covered. */
    let holder = document.activeElement;
    function look() {
      const page = frame.current;
      const focused = document.activeElement;
      if (!page || focused !== page) {
        if (focused !== document.body) holder = focused;
      } else if (holder !== page) {
        setState((before) => (before === 'shown' ? 'hidden' : 'closed'));
        page.blur();
        // Done at once, within the event, it would leave the keys with the page.
        setTimeout(() => holder instanceof HTMLElement && holder.focus());
      } else if (page.getClientRects().length === 0) page.blur();
    }
    // No event tells that the focus goes from one frame to another.
    const timer = setInterval(look, LOOK_MS);
    window.addEventListener('blur', look);
    return () => {
      clearInterval(timer);
      window.removeEventListener('blur', look);
    };
  }, [frame, isWatched]);
  return state;
}

/** What covers a page that fills the screen would lie unseen below it. */
export function useFullscreenGuard(frame: FrameRef, isCovered: boolean): void {
  useEffect(() => {
    if (!isCovered) return;
    function leave() {
      const full = document.fullscreenElement;
      if (full && full === frame.current) void document.exitFullscreen();
    }
    leave();
    document.addEventListener('fullscreenchange', leave);
    return () => document.removeEventListener('fullscreenchange', leave);
  }, [frame, isCovered]);
}
