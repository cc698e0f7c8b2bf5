import { Vibration } from 'react-native';

/** Milliseconds; a list begins with a wait. */
export function vibrate(pattern: number | number[]): void {
  Vibration.vibrate(pattern);
}
