import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { findMyPublication } from './publish-ledger';
import { type PublishCopy, publishOutcomeToast } from './publish-words';
import { publishWork, withdrawWork } from './publish-work';
import { type OwnWork, workToPublishAgain } from './work-to-publish-again';

/** Takes the user's own work away from everybody's eyes. Whether it is gone. */
export async function withdrawWithUndo(own: OwnWork, copy: PublishCopy): Promise<boolean> {
  const undo = inThisWorkspace(() => void publishAgain());
  const publication = findMyPublication(own);
  if (!(await withdrawWork(own.jobId))) {
    showToast(copy.retryLater);
    return false;
  }
  showToast(copy.withdrawn, { action: { label: copy.undo, onPress: undo } });
  return true;

  async function publishAgain(): Promise<void> {
    const work = await workToPublishAgain(own, publication);
    showToast(publishOutcomeToast(copy, work ? await publishWork(work) : 'failed'));
  }
}
