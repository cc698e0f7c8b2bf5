import { useEffect, useEffectEvent, useState } from 'react';

/** Counts whole seconds down against the clock: a phone that sleeps holds its timers up. */
export function useFocusTimer(seconds: number, onFinish: () => void) {
  const [remaining, setRemaining] = useState(seconds);
  const [endsAt, setEndsAt] = useState<number | null>(null);

  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    if (endsAt === null) return;
    const timer = setInterval(() => {
      // Never more than it began with, should the clock be set back.
      const left = Math.min(seconds, Math.max(0, Math.round((endsAt - Date.now()) / 1000)));
      setRemaining(left);
      if (left > 0) return;
      clearInterval(timer);
      finish();
    }, 1000);
    return () => clearInterval(timer);
  }, [endsAt, seconds]);

  return {
    remaining,
    isRunning: endsAt !== null,
    toggle() {
      if (endsAt !== null) setEndsAt(null);
      else if (remaining > 0) setEndsAt(Date.now() + remaining * 1000);
    },
    reset() {
      setEndsAt(null);
      setRemaining(seconds);
    },
  };
}
