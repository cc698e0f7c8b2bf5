const FINGER = 44;

/** How far the touch area of a small control must reach beyond it to be hit with ease. */
export function touchSlop(size: number): number {
  return Math.max(0, (FINGER - size) / 2);
}
