import type { Publication } from '@/kernel/bff/publications/publication';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { findMyPublication } from './publish-ledger';
import { hasReceipt, readPublishState } from './publish-state';
import { type PublishCopy, publishOutcomeToast } from './publish-words';
import { publishWork, withdrawPublicationById, withdrawWork } from './publish-work';
import { type OwnWork, workToPublishAgain } from './work-to-publish-again';

/**
 * Withdraws the user's own work. True once it is gone. A work may have several publications: `picked` is the one that
 * the user chose from a list.
 */
export async function withdrawWithUndo(
  own: OwnWork,
  copy: PublishCopy,
  picked?: Publication,
): Promise<boolean> {
  const undo = inThisWorkspace(() => void publishAgain());
  const publication = picked ?? findMyPublication(own);
  const isGone = picked
    ? await withdrawPublicationById(picked.contentId, own.jobId)
    : await withdrawWork(own.jobId);
  if (!isGone) {
    showToast(copy.retryLater);
    return false;
  }
  // Undo is only offered if no other publication of the work is left: the platform accepts just one more then.
  const isDown = () => !hasReceipt(readPublishState(own.jobId));
  const action = { label: copy.undo, onPress: undo };
  showToast(copy.withdrawn, isDown() ? { action, isSo: isDown } : {});
  return true;

  async function publishAgain(): Promise<void> {
    const work = await workToPublishAgain(own, publication);
    showToast(publishOutcomeToast(copy, work ? await publishWork(work) : 'failed'));
  }
}
