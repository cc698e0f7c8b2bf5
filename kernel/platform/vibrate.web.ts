import { Vibration } from 'react-native';

export function vibrate(pattern: number | number[]): void {
  // Before the page was touched a browser refuses, and writes an error to its console.
  if (navigator.userActivation?.hasBeenActive === false) return;
  // Its lists begin with the vibration, not with the wait.
  Vibration.vibrate(typeof pattern === 'number' ? pattern : pattern.slice(1));
}
