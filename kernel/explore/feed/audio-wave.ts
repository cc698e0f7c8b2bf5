/*
 * Steps a counter on a timer while active, and derives the bar heights from it.
 */
import { useEffect, useState } from 'react';

const TICK_MS = 140;
const AT_REST = [45, 80, 60, 95, 50, 85, 40, 90, 65, 55, 75, 45];

/** The heights of the bars in percent. They move while the sound plays. */
export function useAudioWave(active: boolean): readonly number[] {
  const [tick, setTick] = useState(0);
  useEffect(() => {
    if (!active) return;
    const timer = setInterval(() => setTick((now) => (now + 1) % 100), TICK_MS);
    return () => clearInterval(timer);
  }, [active]);
  return active ? waveAt(tick) : AT_REST;
}

function waveAt(tick: number): number[] {
  return AT_REST.map((_, bar) => {
    // Ranges from 35 to 95. Bar 0 at tick 0 has sine 0, hence 35 + 30 = 65; the 1.5 shifts each
    // bar's phase.
    const height = 35 + (Math.sin((tick + 1.5 * bar) * 0.8) + 1) * 30;
    return Math.min(100, Math.max(20, Math.round(height)));
  });
}
