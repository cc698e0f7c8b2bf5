/*
 * Keeps the dropdown's open flag, which turns true only in the callback handed to the stage, while
 * closing gives up the stage place before the flag falls.
 */
import { createCell } from '@/kernel/signals/cell';
import { bindStageCloser, leaveStage, takeStage } from '@/kernel/stage/stage';

const STAGE_ID = 'dropdown';

const open = createCell(false);

export const subscribeHeaderDropdown = open.subscribe;
export const isHeaderDropdownOpen = open.get;

/** For buttons outside of the header. @public */
export function openHeaderDropdown(): void {
  bindStageCloser(STAGE_ID, closeHeaderDropdown);
  takeStage(STAGE_ID, () => open.set(true));
}

export function closeHeaderDropdown(): void {
  leaveStage(STAGE_ID);
  open.set(false);
}
