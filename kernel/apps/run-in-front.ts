import { useEffect } from 'react';
import { useIsInFront } from '@/kernel/nav/back-claims';

/** The app whose page is in front, by the id that its requests come under. */
let front: string | null = null;

/** A run stays alive below a screen that is opened over it, but has no say there. */
export function isRunInFront(appId: string): boolean {
  return front === appId;
}

export function useRunInFront(appId: string): void {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    front = appId;
    return () => {
      if (front === appId) front = null;
    };
  }, [isInFront, appId]);
}
