import { AccessibilityInfo } from 'react-native';
import { IS_HARMONY } from './flags';
import { vibrate } from './vibrate';

export type HapticKind =
  'light' | 'selection' | 'press' | 'send' | 'confirm' | 'success' | 'warning' | 'error';

const SHORTEST_GAP_MS = 40;

/** Milliseconds; a list alternates between waiting and vibrating, and begins with a wait. */
const VIBRATIONS: Record<HapticKind, { harmony: number; android: number | number[] }> = {
  light: { harmony: 8, android: 10 },
  selection: { harmony: 8, android: 10 },
  press: { harmony: 10, android: 12 },
  send: { harmony: 12, android: 14 },
  confirm: { harmony: 14, android: 16 },
  success: { harmony: 16, android: [0, 12, 35, 18] },
  warning: { harmony: 12, android: [0, 12, 30, 12] },
  error: { harmony: 18, android: [0, 18, 40, 18] },
};

let active = true;
let reduced = false;
let watching = false;
let lastPlayedAt = 0;

export function haptic(kind: HapticKind): void {
  if (!active || !hapticCapable()) return;
  const now = Date.now();
  // Either way: a clock that was set back must not silence the phone until it has caught up.
  if (Math.abs(now - lastPlayedAt) < SHORTEST_GAP_MS) return;
  lastPlayedAt = now;
  try {
    const { harmony, android } = VIBRATIONS[kind];
    vibrate(IS_HARMONY ? harmony : android);
  } catch {
    // A touch that cannot be felt is no reason to fail the tap.
  }
}

export const hapticLight = () => haptic('light');
export const hapticSelection = () => haptic('selection');
export const hapticPress = () => haptic('press');
/** One for each kind. @public */
export const hapticSend = () => haptic('send');
/** One for each kind. @public */
export const hapticConfirm = () => haptic('confirm');
export const hapticSuccess = () => haptic('success');
/** One for each kind. @public */
export const hapticWarning = () => haptic('warning');
export const hapticError = () => haptic('error');

/** The preferences call this at start, so the system's answer is there before the first tap. */
export function setHapticActive(enabled: boolean): void {
  active = enabled;
  watchReducedMotion();
}

export function isHapticActive(): boolean {
  return active;
}

export function hapticReduced(): boolean {
  watchReducedMotion();
  return reduced;
}

export function hapticCapable(): boolean {
  return !hapticReduced();
}

function watchReducedMotion(): void {
  if (watching) return;
  watching = true;
  const note = (answer: unknown) => {
    reduced = answer === true;
  };
  try {
    AccessibilityInfo.addEventListener('reduceMotionChanged', note);
    AccessibilityInfo.isReduceMotionEnabled().then(note, () => undefined);
  } catch {
    // A platform that cannot be asked counts as one without the wish.
  }
}
