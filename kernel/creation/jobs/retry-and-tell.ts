import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { retryCreateJobDetail } from './job-actions';
import { readCreateJobs } from './job-list';

/** An answer may have been lost on its way while the job runs again. */
const LOOK_AGAIN_MS = 600;

/** Jobs that the server is being asked about. */
const asking = new Set<string>();

/** Runs a job again and says how that went; `again` names the words for one that runs. A second tap asks nothing more. */
export async function retryAndTell(
  id: string,
  again: 'requeued' | 'retryInPlaceToast' = 'requeued',
): Promise<void> {
  if (asking.has(id)) return;
  asking.add(id);
  const bucket = workspaceCacheBucket();
  const { outcome } = await retryCreateJobDetail(id);
  asking.delete(id);
  // The job is none of the next account's.
  if (!stillCurrentWorkspace(bucket)) return;
  const texts = textsNow(CREATION_TEXTS).job;
  if (outcome === 'requeued') {
    showToast(texts[again], { type: 'success' });
  } else if (outcome === 'failed') {
    showToast(texts.retryLater, { type: 'error' });
    setTimeout(() => void readCreateJobs({ force: true }), LOOK_AGAIN_MS);
  } else {
    showToast(texts.unchanged);
  }
}
