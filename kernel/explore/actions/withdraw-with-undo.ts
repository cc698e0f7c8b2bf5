import { publishableWork } from '@/kernel/creation/job-sheet/publishable-work';
import { fetchCreateJobDetail } from '@/kernel/creation/jobs/job-actions';
import { type PublishCopy, publishOutcomeToast } from '@/kernel/creation/publish/publish-words';
import { publishWork, withdrawWork } from '@/kernel/creation/publish/publish-work';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';

interface OwnWork {
  jobId: string;
  title: string;
}

/** Takes the user's own work off the feed. Whether it is gone. */
export async function withdrawWithUndo(
  { jobId, title }: OwnWork,
  copy: PublishCopy,
): Promise<boolean> {
  const undo = inThisWorkspace(() => void publishAgain());
  if (!(await withdrawWork(jobId))) {
    showToast(copy.retryLater);
    return false;
  }
  showToast(copy.withdrawn, { action: { label: copy.undo, onPress: undo } });
  return true;

  /** The feed knows a work by its words alone: picture, sound and kind stand with the job. */
  async function publishAgain(): Promise<void> {
    const detail = await fetchCreateJobDetail(jobId);
    const outcome = detail ? await publishWork(publishableWork(detail, title)) : 'failed';
    showToast(publishOutcomeToast(copy, outcome));
  }
}
