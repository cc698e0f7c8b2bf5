/** Room that stays free above a sheet, so that the screen behind it can be seen and touched. */
const LEAST_TOP_ROOM = 64;
const TOP_GAP = 16;
const FULL_SHARE = 0.94;
const AUTO_SLIDE = 420;
const LEAST_OVER_KEYBOARD = 220;

/** A release beyond either of these, in points and points a millisecond, closes the sheet. */
const CLOSING_TRAVEL = 96;
const CLOSING_SPEED = 0.8;

const LIST_SHARE = 0.9;
const AROUND_LIST = 148;
const LEAST_LIST_ROOM = 260;

export type SheetPlacement = 'bottom' | 'top';
export type SheetSize = 'auto' | 'full';

interface SheetSpace {
  placement: SheetPlacement;
  size: SheetSize;
  windowHeight: number;
  topInset: number;
  keyboard: number;
}

export function fullSheetHeight(windowHeight: number, topInset: number): number {
  return Math.round(Math.min(FULL_SHARE * windowHeight, windowHeight - topReserve(topInset)));
}

/** How far the sheet travels between its place and the way out. */
export function slideDistance(size: SheetSize, windowHeight: number): number {
  return size === 'full' ? windowHeight : AUTO_SLIDE;
}

/** The greatest height of what can be seen of the sheet, or null where the style's own limit holds. */
export function visibleSheetHeight(space: SheetSpace): number | null {
  const { placement, size, windowHeight, topInset, keyboard } = space;
  if (keyboard > 0) {
    const above = placement === 'top' ? topReserve(topInset) : topInset + TOP_GAP;
    return Math.max(LEAST_OVER_KEYBOARD, windowHeight - keyboard - above);
  }
  return size === 'full' ? fullSheetHeight(windowHeight, topInset) : null;
}

/** A drag belongs to the sheet once it clearly goes up or down. */
export function isSheetDrag({ dx, dy }: { dx: number; dy: number }): boolean {
  return Math.abs(dy) > 12 && Math.abs(dy) > Math.abs(dx);
}

/** A sheet follows the finger towards its own edge only. */
export function dragOffset(placement: SheetPlacement, dy: number): number {
  return placement === 'top' ? Math.min(0, dy) : Math.max(0, dy);
}

export function dragCloses(placement: SheetPlacement, { dy, vy }: { dy: number; vy: number }) {
  const out = placement === 'top' ? -1 : 1;
  return out * dy > CLOSING_TRAVEL || out * vy > CLOSING_SPEED;
}

export function sheetListRoom(windowHeight: number, topInset: number): number {
  const room = Math.round(LIST_SHARE * windowHeight) - Math.max(topInset, 16) - AROUND_LIST;
  return Math.max(LEAST_LIST_ROOM, room);
}

function topReserve(topInset: number): number {
  return Math.max(topInset + TOP_GAP, LEAST_TOP_ROOM);
}
