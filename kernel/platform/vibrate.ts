import { Vibration } from 'react-native';

/** Milliseconds; a list begins with a wait. */
export function vibrate(pattern: number | number[]): void {
  Vibration.vibrate(pattern);
}

/** The same over and over, until `stopVibration`. */
export function keepVibrating(pattern: number[]): void {
  Vibration.vibrate(pattern, true);
}

export function stopVibration(): void {
  Vibration.cancel();
}
