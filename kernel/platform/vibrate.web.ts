import { Vibration } from 'react-native';

let repeating: ReturnType<typeof setInterval> | undefined;

export function vibrate(pattern: number | number[]): void {
  // Before the page was touched a browser refuses, and writes an error to its console.
  if (navigator.userActivation?.hasBeenActive === false) return;
  // Its lists begin with the vibration, not with the wait.
  Vibration.vibrate(typeof pattern === 'number' ? pattern : pattern.slice(1));
}

/** A browser repeats nothing by itself. */
export function keepVibrating(pattern: number[]): void {
  clearInterval(repeating);
  vibrate(pattern);
  const length = pattern.reduce((sum, part) => sum + part, 0);
  repeating = setInterval(() => vibrate(pattern), Math.max(length, 50));
}

export function stopVibration(): void {
  clearInterval(repeating);
  Vibration.cancel();
}
