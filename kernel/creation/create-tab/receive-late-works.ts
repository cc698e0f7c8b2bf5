import { showJobSheet } from '@/kernel/creation/job-sheet/show-job-sheet';
import { type CreateJob, seedFromAcceptedJob } from '@/kernel/creation/jobs/create-job';
import { createJobs, fetchCreateJobDetail } from '@/kernel/creation/jobs/job-list';
import { madeOrders } from '@/kernel/creation/jobs/made-orders';
import { startedWords } from '@/kernel/creation/jobs/order-words';
import { awaited, followMadeOrders, followWorkOrders } from '@/kernel/creation/jobs/settle-works';
import { type WorkOrder, workOrders } from '@/kernel/creation/jobs/work-orders';
import { hasPublishIntent } from '@/kernel/creation/publish/publish-intents';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { createOnce } from '@/kernel/signals/single-flight';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { tellPublishing } from './tell-publishing';

/** Whoever wants the same again before they can have read of it means this one. */
const READ_MS = 10_000;

/** Works whose answers got lost are taken for what they are, ordered ones, as soon as the account's list has them. */
export const receiveLateWorks = createOnce(() => {
  // Where a press still waits for the answer, its screen tells of it.
  madeOrders.subscribe(({ order }) => void (order.told || awaited.has(order.key) || tell(order)));
  followMadeOrders();
  followWorkOrders();
});

async function tell({ came = '', key, words }: WorkOrder): Promise<void> {
  const say = inThisWorkspace((job: CreateJob) => {
    if (hasPublishIntent(came)) tellPublishing([came]);
    const onPress = inThisWorkspace(() => void showJobSheet(seedFromAcceptedJob(job, words)));
    const { toastReady } = textsNow(CREATION_TEXTS).create;
    const text = startedWords({ ...job, isEarlier: true }, toastReady);
    showToast(text, { type: 'success', action: { label: textsNow().search.open, onPress } });
    setTimeout(() => void workOrders.noteTold(key), READ_MS);
  });
  const job = createJobs.get().find(came) ?? (await fetchCreateJobDetail(came));
  if (job) say(job);
}
