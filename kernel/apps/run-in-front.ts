import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsInFront } from '@/kernel/nav/back-claims';

/** The app whose page is in front, by the id that its requests come under. */
let front: string | null = null;
/**
 * For each app, how often one of its runs has come to the front. A run that comes back sees by this whether another run
 * of the same app was in front meanwhile.
 */
const arrivals = new Map<string, number>();

/** A run stays alive below a screen that opens over it, but its page may do less there. This tells the two apart. */
export function isRunInFront(appId: string): boolean {
  return front === appId;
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
    front = appId;
    arrive();
    return () => {
      if (front === appId) front = null;
    };
  }, [isInFront, appId]);
}
