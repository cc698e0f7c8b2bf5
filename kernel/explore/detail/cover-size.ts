import { space } from '@/kernel/ui/theme/tokens';

const COVER_MIN_W = 220;
export const COVER_MAX_W = 560;
export const COVER_RATIO = 0.5625;

/** The box of a piece's picture in its sheet, by the width of the window. */
export function coverSize(windowWidth: number): { width: number; height: number } {
  const width = Math.max(COVER_MIN_W, Math.min(windowWidth - 2 * space.md, COVER_MAX_W));
  return { width, height: Math.round(width * COVER_RATIO) };
}
