import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { retryCreateJobDetail } from './job-actions';
import { readCreateJobs } from './job-list';

/** After a failure the list is read again: the job may run all the same, with only the answer lost. */
const LOOK_AGAIN_MS = 600;

/** Jobs that the server is being asked about. */
const asking = new Set<string>();

/** Runs a job again and tells the user how that went. `again` names the text for success. A second tap does nothing. */
export async function retryAndTell(
  id: string,
  again: 'requeued' | 'retryInPlaceToast' = 'requeued',
): Promise<void> {
  if (asking.has(id)) return;
  asking.add(id);
  const bucket = workspaceCacheBucket();
  const { outcome } = await retryCreateJobDetail(id);
  asking.delete(id);
  // Another account is signed in now. The job doesn't belong to it.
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
