/*
 * Hides a piece, drops it from the saved ones and offers an undo for both. Hiding goes first, so a
 * failure there returns early and leaves the saved works untouched.
 */
import type { ExploreDetailCopy } from '@/kernel/explore/explore-copy';
import { hideDiscoverItem, restoreDiscoverItem } from '@/kernel/explore/kept/hidden-items';
import { dropSavedContent, restoreSavedContent } from '@/kernel/explore/kept/saved-content';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { keepSaved, type SaveTarget } from './save-piece';

/** Hides a piece, which also leaves the saved ones. Whether it is hidden. */
export async function putAwayContent(
  target: SaveTarget,
  copy: ExploreDetailCopy,
): Promise<boolean> {
  const { id, title, saved } = target;
  // Wrapped before the first await, while the workspace of the call is still the current one.
  const undo = inThisWorkspace(() => void takeBack());
  const hidden = await hideDiscoverItem(id, title);
  if (!Object.hasOwn(hidden, id.trim())) {
    showToast(copy.hideFailed, { type: 'error' });
    return false;
  }
  const { gone } = await dropSavedContent(id);
  const about = `piece:${id}`;
  const action = { label: copy.undo, onPress: undo };
  showToast(copy.hideNoted, { type: 'success', action, about });
  return true;

  async function takeBack(): Promise<void> {
    const isBack = await restoreDiscoverItem(id);
    // What the removal handed back is preferred. Only when there is nothing of that kind is a
    // piece that the screen showed as saved added anew from the target's few fields.
    if (gone) await restoreSavedContent(gone);
    else if (saved) await keepSaved(target);
    if (isBack) showToast(copy.restored, { type: 'success', about });
    else showToast(copy.restoreFailed, { type: 'error' });
  }
}
