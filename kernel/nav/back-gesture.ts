import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { hapticLight } from '@/kernel/platform/haptics';
import { msSince } from '@/kernel/signals/elapsed';
import { closeTopOverlayLayer } from '@/kernel/stage/overlay-layers';
import { triggerHardwareBackClaims } from './back-claims';
import { backScreen, canGoBackScreen } from './go-screen';

/** One swipe may reach several containers, and an impatient one comes twice. */
const ONE_GESTURE_MS = 400;

/** What a back swipe is judged by: its start and its travel in points, its speed in points a millisecond. */
interface Swipe {
  x0: number;
  dx: number;
  dy: number;
  vx: number;
}

let lastGestureAt = 0;

/** Whether a moving touch goes sideways enough to be followed. */
export function isSideways({ dx, dy }: Pick<Swipe, 'dx' | 'dy'>): boolean {
  return Math.abs(dx) > 12 && Math.abs(dx) > 1.3 * Math.abs(dy);
}

export function isBackSwipe({ x0, dx, dy, vx }: Swipe): boolean {
  if (Math.abs(dx) < 1.15 * Math.abs(dy)) return false;
  const fromEdge = x0 <= 120 && dx > 28;
  const toRight = dx > 55 && (dx > 70 || vx > 0.3);
  const toLeft = dx < -50 && (dx < -70 || vx < -0.3);
  return fromEdge || toRight || toLeft;
}

/** Closes what is on top, else goes back. False when there was nothing to do. */
export function performBackOrDismissGesture(): boolean {
  if (isSameGesture()) return false;
  dismissKeyboard();
  const done = closeTopOverlayLayer() || triggerHardwareBackClaims() || goBackInRouter();
  if (done) noteGesture();
  return done;
}

export function performDismissGesture(onDismiss: () => void): void {
  if (isSameGesture()) return;
  noteGesture();
  dismissKeyboard();
  onDismiss();
}

function isSameGesture(): boolean {
  return msSince(lastGestureAt) < ONE_GESTURE_MS;
}

function noteGesture(): void {
  lastGestureAt = Date.now();
  hapticLight();
}

function goBackInRouter(): boolean {
  if (!canGoBackScreen()) return false;
  backScreen('/');
  return true;
}
