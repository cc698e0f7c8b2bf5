import { useEffect, useState } from 'react';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { secondsLeft } from './otp-code';

const TICK_MS = 500;

/** The whole seconds until then. It works only while there is something to count. */
export function useCountdown(until: number): number {
  const [seconds, setSeconds] = useState(() => secondsLeft(until));

  useEffect(() => {
    setSeconds(secondsLeft(until));
    if (secondsLeft(until) === 0) return;
    const recount = () => {
      const left = secondsLeft(until);
      setSeconds(left);
      if (left === 0) clearInterval(timer);
    };
    const timer = setInterval(recount, TICK_MS);
    // Timers rest in the background.
    const unsubscribe = subscribeForegroundReturn(recount);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [until]);

  return seconds;
}
