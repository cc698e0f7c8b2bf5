import type { ArcPosition } from './arc-slots';

export const DIAL = { width: 340, height: 150 } as const;
export const SLOT_WIDTH = 68;

const RADIUS = 120;
/** The centre of the arc lies a little below the dial, behind the orb. */
const CENTRE = { left: DIAL.width / 2, bottom: -10 };
const ANGLES: Record<ArcPosition, number> = {
  left2: 156,
  left1: 123,
  center: 90,
  right1: 57,
  right2: 24,
};

export function arcPlace(pos: ArcPosition): { left: number; bottom: number } {
  const angle = (ANGLES[pos] * Math.PI) / 180;
  return {
    left: Math.round(CENTRE.left + RADIUS * Math.cos(angle) - SLOT_WIDTH / 2),
    bottom: Math.round(CENTRE.bottom + RADIUS * Math.sin(angle)),
  };
}
