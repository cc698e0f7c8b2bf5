/*
 * Brings hidden Explore pieces back, one or all, and reports the outcome in a toast. Only the
 * restoring of all offers an Undo, which hides the same items again.
 */
import type { ExploreDetailCopy } from '@/kernel/explore/explore-copy';
import {
  type DiscoverHide,
  hideDiscoverItems,
  restoreDiscoverItem,
  restoreDiscoverItems,
} from '@/kernel/explore/kept/hidden-items';
import { interpolate } from '@/kernel/i18n/translate';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';

export async function restoreHiddenItem(id: string, copy: ExploreDetailCopy): Promise<void> {
  if (await restoreDiscoverItem(id)) showToast(copy.restored, { type: 'success' });
  else showToast(copy.restoreFailed, { type: 'error' });
}

/** The latest first, as they are listed. An Undo hides them again in the same order. */
export async function restoreAllHidden(
  items: readonly DiscoverHide[],
  copy: ExploreDetailCopy,
): Promise<void> {
  // Bound before the first await, so that it belongs to the workspace in which the restoring
  // began, even if the user switches meanwhile.
  const undo = inThisWorkspace(() => void hideAgain());
  const count = await restoreDiscoverItems(items.map(({ id }) => id));
  if (count === 0) {
    showToast(copy.restoreAllFailed, { type: 'error' });
    return;
  }
  showToast(interpolate(copy.restoredAll, { count }), {
    type: 'success',
    action: { label: copy.undo, onPress: undo },
  });

  async function hideAgain(): Promise<void> {
    // The items arrive with the latest first. For c, b, a this hides a, b, c, so c is the latest
    // again.
    const hidden = await hideDiscoverItems(items.toReversed());
    if (hidden > 0) {
      showToast(interpolate(copy.hiddenAgain, { count: hidden }), { type: 'success' });
    }
  }
}
