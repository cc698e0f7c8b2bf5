import { useEffect, useRef, useState } from 'react';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';

const LONGEST_WAIT_MS = 6 * 60 * 60 * 1000;

/**
 * Draws its owner again at the moment that `nextAt` names after each draw, and when the app comes back, since
 * timers rest in the background. Returns how often it has done so.
 */
export function useRefreshAt(nextAt: () => number | null | undefined): number {
  const [count, setCount] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout> | null>(null);
  const schedule = useRef(() => {});

  useEffect(() => {
    const refresh = () => {
      timer.current = null;
      setCount((before) => before + 1);
    };
    schedule.current = () => {
      const wait = (nextAt() ?? 0) - Date.now();
      if (wait > 0) timer.current = setTimeout(refresh, Math.min(wait, LONGEST_WAIT_MS));
    };
    schedule.current();
    return () => {
      if (timer.current) clearTimeout(timer.current);
      timer.current = null;
    };
  });

  useEffect(
    () =>
      subscribeForegroundReturn(() => {
        if (!timer.current) return schedule.current();
        clearTimeout(timer.current);
        timer.current = null;
        setCount((before) => before + 1);
      }),
    [],
  );

  return count;
}
