import { closeJobSheet } from '@/kernel/creation/job-sheet/job-in-front';
import { clearOpenItemParams } from '@/kernel/nav/open-item-params';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { setArcMenuOpen } from '@/kernel/shell/tabs/arc/arc-menu-store';
import { clearStage } from '@/kernel/stage/stage';
import { closeChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import { closeHeaderDropdown } from '@/kernel/surfaces/overlay/header-dropdown';
import { closeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { closeVoiceSheet } from '@/kernel/voice/voice-state';

/** Closes whatever stood over the screens, so that nothing holds the stage when they are drawn again. */
export function resetSurfaces(): void {
  try {
    closeChromeSheet();
    closeOverlay();
    closeHeaderDropdown();
    closeVoiceSheet();
    closeJobSheet();
    setArcMenuOpen(false);
    clearStage();
    // Only on HarmonyOS can the address change now. The file router changes none while its screens are gone, so there
    // `useWayOn` leaves the items out.
    if (IS_HARMONY) clearOpenItemParams();
  } catch {
    // The way out of an error must not end in another.
  }
}
