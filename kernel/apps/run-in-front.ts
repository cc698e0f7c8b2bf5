import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { createCell } from '@/kernel/signals/cell';
import { isRouteChangeDue, stageIsFree } from '@/kernel/stage/stage';
import { toastQueue } from '@/kernel/ui/toast/toast-queue';

/** The app whose page is in front, by the id that its requests come under. */
const front = createCell<string | null>(null);
/** Since when. What was asked for before is there by then, and may have the same address as the screen before it. */
let cameAt = 0;
/** The page in front was touched, and has led to no other app since. */
let isTouched = false;
/**
 * For each app, how often one of its runs has come to the front. A run that comes back sees by this whether another run
 * of the same app was in front meanwhile.
 */
const arrivals = new Map<string, number>();

/**
 * A run stays alive below a screen that opens over it, but its page may do less there. This tells the two apart, and
 * counts a screen from the moment that it was asked for.
 */
export function isRunInFront(appId: string): boolean {
  return front.get() === appId && !isRouteChangeDue(cameAt);
}

/** Hears which app is in front from now on; null for none. */
export const subscribeRunInFront = front.subscribe;

export function noteRunTouch(appId: string): void {
  if (front.get() === appId) isTouched = true;
}

/**
 * Whether the page may lead on to another app: once for each touch. One that did so by itself would do it again after
 * every "Back", and its user could never leave. It may not while a sheet stands over it: that would close, and the next
 * page would get what its user is typing there.
 */
export function takeRunTouch(appId: string): boolean {
  const mayLead = isTouched && isRunInFront(appId) && stageIsFree();
  if (mayLead) isTouched = false;
  return mayLead;
}

function bringToFront(appId: string | null): void {
  isTouched = false;
  cameAt = Date.now();
  front.set(appId);
  // A message of the page before goes with it.
  toastQueue.lookAgain();
}

interface Returns {
  /** The run is in front again, after another screen. */
  onReturn?: () => void;
  /**
   * Called in place of `onReturn` when another run of the same app was in front meanwhile: what this page shows is out
   * of date.
   */
  onOvertaken?: () => void;
}

export function useRunInFront(appId: string, { onReturn, onOvertaken }: Returns = {}): void {
  const isInFront = useIsInFront();
  const last = useRef<number>(null);
  const arrive = useEffectEvent(() => {
    const count = arrivals.get(appId) ?? 0;
    const before = last.current;
    last.current = count + 1;
    arrivals.set(appId, count + 1);
    if (before === null) return;
    if (before === count) onReturn?.();
    else onOvertaken?.();
  });
  useEffect(() => {
    if (!isInFront) return;
    bringToFront(appId);
    arrive();
    return () => {
      if (front.get() === appId) bringToFront(null);
    };
  }, [isInFront, appId]);
}
