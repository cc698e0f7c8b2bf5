import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';

export type ToggleStar = (appId: string, favorite: boolean) => void;

/** Says that a star was given or taken, and offers to give a taken one back. */
export function useStarEcho(): (appId: string, favorite: boolean, toggle: ToggleStar) => void {
  const copy = useTexts(MARKET_TEXTS);
  return (appId, favorite, toggle) => {
    const about = `star:${appId}`;
    if (favorite) {
      showToast(copy.saveDone, { type: 'success', about });
      return;
    }
    const undo = inThisWorkspace(() => toggle(appId, true));
    const action = { label: copy.undo, onPress: undo };
    showToast(copy.saveUndone, { type: 'success', action, about });
  };
}
