import type { ArcAction } from '@/kernel/nav/arc-order';
import { createCell } from '@/kernel/signals/cell';
import { bindStageCloser, leaveStage, takeStage } from '@/kernel/stage/stage';

export interface ArcMenuState {
  open: boolean;
  /** How far above the screen's edge the menu ends: right above the tab bar. */
  bottom: number;
}

const STAGE_ID = 'arc';

const menu = createCell<ArcMenuState>({ open: false, bottom: 60 });
/** What was asked for last: the menu may still wait for its turn on the stage. */
let wanted = false;
let perform: ((action: ArcAction) => void) | null = null;

export const currentArcMenu = menu.get;
export const subscribeArcMenu = menu.subscribe;

export function setArcMenuOpen(open: boolean): void {
  if (open === wanted) return;
  if (!open) {
    closeArcMenu();
    return;
  }
  wanted = true;
  bindStageCloser(STAGE_ID, closeArcMenu);
  takeStage(STAGE_ID, () => {
    if (wanted) change({ open: true });
  });
}

export function toggleArcMenu(): void {
  setArcMenuOpen(!wanted);
}

export function closeArcMenu(): void {
  wanted = false;
  leaveStage(STAGE_ID);
  change({ open: false });
}

export function setArcMenuBottom(bottom: number): void {
  change({ bottom });
}

/**
 * Registers the tab bar's handler, which carries out the actions. The function returned removes this handler only, not
 * one that another tab bar has registered since.
 */
export function bindArcAction(handler: (action: ArcAction) => void): () => void {
  perform = handler;
  return () => {
    if (perform === handler) perform = null;
  };
}

export function performArcAction(action: ArcAction): void {
  perform?.(action);
}

function change(part: Partial<ArcMenuState>): void {
  const state = menu.get();
  const next = { ...state, ...part };
  if (next.open !== state.open || next.bottom !== state.bottom) menu.set(next);
}
