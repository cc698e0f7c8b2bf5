import { showJobSheet } from '@/kernel/creation/job-sheet/show-job-sheet';
import { type CreateJob, seedFromAcceptedJob } from '@/kernel/creation/jobs/create-job';
import { createJobs, fetchCreateJobDetail } from '@/kernel/creation/jobs/job-list';
import { startedWords } from '@/kernel/creation/jobs/order-words';
import { awaited, followMadeOrders, followWorkOrders } from '@/kernel/creation/jobs/settle-works';
import { type WorkOrder, workOrders } from '@/kernel/creation/jobs/work-orders';
import { hasPublishIntent } from '@/kernel/creation/publish/publish-intents';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { createOnce } from '@/kernel/signals/single-flight';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { isMade } from '@/kernel/wallet/order-life';
import { inThisWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { tellPublishing } from './tell-publishing';

/** Whoever wants the same again before they can have read of it means this one. */
const READ_MS = 10_000;

/** Works whose answers got lost are taken for what they are, ordered ones, as soon as the account's list has them. */
export const receiveLateWorks = createOnce(() => {
  const heard = new Set<string>();
  workOrders.subscribe((orders) => {
    for (const order of orders) {
      const { key, told } = order;
      // Where a press still waits for the answer, its screen tells of it.
      if (!isMade(order) || told || awaited.has(key) || heard.has(key)) continue;
      heard.add(key);
      void tell(order);
    }
  });
  followMadeOrders();
  followWorkOrders();
});

async function tell(order: WorkOrder): Promise<void> {
  const { came = '', key } = order;
  const bucket = workspaceCacheBucket();
  const say = inThisWorkspace((job: CreateJob) => {
    const onPress = inThisWorkspace(() => void showJobSheet(seedFromAcceptedJob(job, order.words)));
    if (hasPublishIntent(came)) tellPublishing([came]);
    const { toastReady } = textsNow(CREATION_TEXTS).create;
    showToast(startedWords({ ...job, isEarlier: true }, toastReady), {
      type: 'success',
      action: { label: textsNow().search.open, onPress },
    });
    setTimeout(() => void workOrders.noteTold(key, bucket), READ_MS);
  });
  const job = createJobs.get().find(came) ?? (await fetchCreateJobDetail(came));
  if (job) say(job);
}
