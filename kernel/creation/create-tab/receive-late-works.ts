import { showJobSheet } from '@/kernel/creation/job-sheet/show-job-sheet';
import { type CreateJob, seedFromAcceptedJob } from '@/kernel/creation/jobs/create-job';
import { createJobs, fetchCreateJobDetail } from '@/kernel/creation/jobs/job-list';
import { madeOrders } from '@/kernel/creation/jobs/made-orders';
import { startedWords } from '@/kernel/creation/jobs/order-words';
import { followMadeOrders, followWorkOrders } from '@/kernel/creation/jobs/settle-works';
import { type WorkOrder, wordsOf } from '@/kernel/creation/jobs/work-orders';
import { hasPublishIntent } from '@/kernel/creation/publish/publish-intents';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { createOnce } from '@/kernel/signals/single-flight';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { tellPublishing } from './tell-publishing';

/** Works whose answers got lost are taken for what they are, ordered ones, as soon as the account's list has them. */
export const receiveLateWorks = createOnce(() => {
  madeOrders.subscribe(({ order }) => void (order.isLate && tell(order)));
  followMadeOrders();
  followWorkOrders();
});

async function tell(order: WorkOrder): Promise<void> {
  const { came = '' } = order;
  const say = inThisWorkspace((job: CreateJob) => {
    const onPress = inThisWorkspace(
      () => void showJobSheet(seedFromAcceptedJob(job, wordsOf(order))),
    );
    if (hasPublishIntent(came)) tellPublishing([came]);
    const { toastReady } = textsNow(CREATION_TEXTS).create;
    showToast(startedWords({ ...job, isEarlier: true }, toastReady), {
      type: 'success',
      action: { label: textsNow().search.open, onPress },
    });
  });
  const job = createJobs.get().find(came) ?? (await fetchCreateJobDetail(came));
  if (job) say(job);
}
