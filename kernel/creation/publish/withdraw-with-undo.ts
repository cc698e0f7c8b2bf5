import type { Publication } from '@/kernel/bff/publications/publication';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { findMyPublication } from './publish-ledger';
import { type PublishCopy, publishOutcomeToast } from './publish-words';
import { publishWork, withdrawPublicationById, withdrawWork } from './publish-work';
import { type OwnWork, workToPublishAgain } from './work-to-publish-again';

/**
 * Takes the user's own work away from everybody's eyes. Whether it is gone. Where its publication was picked from a
 * list it goes along, since the work may have several.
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
  // Beside another publication of the same work the platform takes no second one.
  const isOutStill = findMyPublication(own) !== null;
  const action = { label: copy.undo, onPress: undo };
  showToast(copy.withdrawn, isOutStill ? {} : { action });
  return true;

  async function publishAgain(): Promise<void> {
    const work = await workToPublishAgain(own, publication);
    showToast(publishOutcomeToast(copy, work ? await publishWork(work) : 'failed'));
  }
}
