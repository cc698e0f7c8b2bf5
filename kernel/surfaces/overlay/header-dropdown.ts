import { createBroadcast } from '@/kernel/signals/broadcast';
import { bindStageCloser, leaveStage, takeStage } from '@/kernel/stage/stage';

const STAGE_ID = 'dropdown';

const changes = createBroadcast<boolean>();
let open = false;

export const subscribeHeaderDropdown = changes.subscribe;

export function isHeaderDropdownOpen(): boolean {
  return open;
}

export function openHeaderDropdown(): void {
  takeStage(STAGE_ID, () => change(true));
}

export function closeHeaderDropdown(): void {
  leaveStage(STAGE_ID);
  change(false);
}

function change(next: boolean): void {
  if (open === next) return;
  open = next;
  changes.emit(open);
}

bindStageCloser(STAGE_ID, closeHeaderDropdown);
