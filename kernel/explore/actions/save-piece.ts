/*
 * Saves and unsaves a piece and tells the user how it went. The direction of a toggle comes from
 * target.saved, the state on the screen, while the stored list is asked only in keepSaved, just
 * before adding.
 */
import type { ExploreDetailCopy } from '@/kernel/explore/explore-copy';
import { restoreDiscoverItem } from '@/kernel/explore/kept/hidden-items';
import {
  dropSavedContent,
  isContentSaved,
  restoreSavedContent,
  toggleSavedContent,
} from '@/kernel/explore/kept/saved-content';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';

/** A piece, and whether the screen shows it as saved. */
export interface SaveTarget {
  id: string;
  title: string;
  saved: boolean;
  meta?: string;
  hot?: string;
}

/** Whether the piece is saved afterwards. */
export async function toggleSavedPiece(
  target: SaveTarget,
  copy: ExploreDetailCopy,
): Promise<boolean> {
  // The answer is turned round because unsaveContent tells whether the piece is gone: a failed
  // removal is false there and true here.
  if (target.saved) return !(await unsaveContent(target, copy));
  if (!(await keepSaved(target))) {
    showToast(copy.saveBackFailed, { type: 'error' });
    return false;
  }
  // Saving also brings a hidden piece back. The toast doesn't wait for that.
  void restoreDiscoverItem(target.id);
  showToast(copy.saveDone, { type: 'success', about: `piece:${target.id}` });
  return true;
}

/** Whether the piece is no longer saved. */
export async function unsaveContent(
  { id }: Pick<SaveTarget, 'id'>,
  copy: ExploreDetailCopy,
): Promise<boolean> {
  const undo = inThisWorkspace(() => void putBack());
  // Here saved means that the piece is still in the list, so the removal failed. When gone is null
  // there is nothing to put back, and the toast comes without an undo.
  const { saved, gone } = await dropSavedContent(id);
  if (saved) {
    showToast(copy.saveUndoFailed, { type: 'error' });
    return false;
  }
  showToast(copy.saveUndone, {
    type: 'success',
    about: `piece:${id}`,
    ...(gone && { action: { label: copy.undo, onPress: undo } }),
  });
  return true;

  async function putBack(): Promise<void> {
    const isBack = gone !== null && (await restoreSavedContent(gone));
    if (isBack) showToast(copy.saveDone, { type: 'success', about: `piece:${id}` });
    else showToast(copy.saveBackFailed, { type: 'error' });
  }
}

/** Whether the piece is in the list, which it may have been before. */
export async function keepSaved({ id, title, meta, hot }: SaveTarget): Promise<boolean> {
  // Asking first matters, since toggling a piece that is already saved would take it out.
  return (await isContentSaved(id)) || toggleSavedContent({ id, title, meta, hot });
}
