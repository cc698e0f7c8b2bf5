import type { ArcPosition } from './arc-slots';

export const DIAL = { width: 340, height: 206 } as const;
export const SLOT_WIDTH = 68;

/**
 * Where the middle of each shortcut lies, across from that of the dial and up from its lower end, and how far a long
 * caption may reach out of its slot on each side: up to its neighbour's circle, which it would otherwise cover.
 */
const PLACES: Record<ArcPosition, { across: number; up: number; spill: number }> = {
  left2: { across: -116, up: 20, spill: 20 },
  left1: { across: -68, up: 92, spill: 28 },
  center: { across: 0, up: 126, spill: 8 },
  right1: { across: 68, up: 92, spill: 28 },
  right2: { across: 116, up: 20, spill: 20 },
};

export function arcPlace(pos: ArcPosition): { left: number; bottom: number } {
  const { across, up } = PLACES[pos];
  return { left: DIAL.width / 2 + across - SLOT_WIDTH / 2, bottom: up };
}

export function captionSpill(pos: ArcPosition): number {
  return PLACES[pos].spill;
}
