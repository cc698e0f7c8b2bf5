import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

type FrameRef = RefObject<HTMLIFrameElement | null>;

const LOOK_MS = 50;
/** A busy phone needs a moment to hide a page. What takes the focus later on does so on purpose. */
const HIDE_MS = 250;

interface GuardedPage {
  isCovered: boolean;
  /** Runs a script in the page. */
  run: (script: string) => void;
  reopen: () => void;
}

/**
 * A covered page can still take the focus, and would get what people type into the sheet over it or into another app.
 * One that does is hidden, and the focus goes back. One that takes it all the same is closed. Both last as long as
 * something covers it. Tells whether it is closed.
 */
export function useFocusGuard(frame: FrameRef, { isCovered, run, reopen }: GuardedPage): boolean {
  const [isClosed, setClosed] = useState(false);

  const open = useEffectEvent(reopen);
  useEffect(() => {
    if (isClosed && !isCovered) open();
  }, [isClosed, isCovered]);

  const tell = useEffectEvent(run);
  const isWatched = isCovered && !isClosed;
  useEffect(() => {
    if (!isWatched) return;
    /** Who had the focus last. It may be the page, from before it was covered. */
    let holder = document.activeElement;
    /** On its way back to the holder. Until then a sheet may give the focus to another part of itself. */
    let isReturning = false;
    let takenAt = 0;
    // At once, and not by the next drawing: a page may take the focus again whenever it loses it, as a terminal does, and
    // mean no harm. In Safari a hidden one still could if it were not inert, and would be closed with all its user wrote.
    function hide(isHidden: boolean) {
      const page = frame.current;
      if (page) page.style.display = isHidden ? 'none' : '';
      tell(`document.documentElement.inert = ${isHidden}`);
    }
    function look() {
      const page = frame.current;
      const focused = document.activeElement;
      if (!page || focused !== page) {
        if (focused !== document.body && !isReturning) holder = focused;
      } else if (holder !== page) {
        const now = performance.now();
        if (takenAt === 0) {
          takenAt = now;
          hide(true);
        } else if (now - takenAt > HIDE_MS) setClosed(true);
        isReturning = true;
        page.blur();
        // Done at once, within the event, it would leave the keys with the page.
        setTimeout(() => {
          isReturning = false;
          if (holder instanceof HTMLElement) holder.focus();
        });
      } else if (page.getClientRects().length === 0) page.blur();
    }
    // No event tells that the focus goes from one frame to another.
    const timer = setInterval(look, LOOK_MS);
    window.addEventListener('blur', look);
    // A field may have the focus for less time than lies between two looks.
    window.addEventListener('focus', look, true);
    return () => {
      clearInterval(timer);
      window.removeEventListener('blur', look);
      window.removeEventListener('focus', look, true);
      if (takenAt > 0) hide(false);
    };
  }, [frame, isWatched]);
  return isClosed;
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
