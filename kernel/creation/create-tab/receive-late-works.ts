import { showJobSheet } from '@/kernel/creation/job-sheet/show-job-sheet';
import { seedFromAcceptedJob } from '@/kernel/creation/jobs/create-job';
import { type LateWork, lateWorks } from '@/kernel/creation/jobs/late-works';
import { followLostAnswers } from '@/kernel/creation/jobs/lost-answers';
import { startedWords } from '@/kernel/creation/jobs/order-words';
import { textsNow } from '@/kernel/i18n/texts';
import { createOnce } from '@/kernel/signals/single-flight';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { acceptWork } from './accept-work';
import { tellPublishing } from './tell-publishing';

/** Works whose answers got lost are taken for what they are, ordered ones, as soon as the account's list has them. */
export const receiveLateWorks = createOnce(() => {
  lateWorks.subscribe((late) => void receive(late));
  followLostAnswers();
});

async function receive(late: LateWork): Promise<void> {
  const { job, words } = late;
  const show = inThisWorkspace(() => void showJobSheet(seedFromAcceptedJob(job, words)));
  if (await acceptWork(late)) tellPublishing([job.id]);
  const { create, search } = textsNow();
  showToast(startedWords(job, create.toastReady), {
    type: 'success',
    action: { label: search.open, onPress: show },
  });
}
