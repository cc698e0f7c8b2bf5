import { createJobs, fetchCreateJobDetail } from '@/kernel/creation/jobs/job-list';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { inOneTab } from '@/kernel/platform/one-tab';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce } from '@/kernel/signals/single-flight';
import type { JobWork } from './open-published-work';
import { publishPromises } from './publish-intents';
import { publishableWork } from './publishable-work';
import { redeemFinishedWorks } from './redeem-works';

/** Works that were sent to be published. Each is sent once, and again when the user or the connection comes back. */
const tried = new Set<string>();
/** Jobs that are too old for the list, and were read one by one. */
const asked = new Set<string>();
/** Stops following the jobs. They are followed, and thereby read, as long as a work waits to be published. */
let unfollow: (() => void) | null = null;

/** Publishes each work that was promised as soon as its job has ended, whatever is on the screen. */
export const keepPublishPromises = createOnce(() => {
  publishPromises.subscribe((jobIds) => {
    if (!jobIds?.length) {
      unfollow?.();
      unfollow = null;
    } else {
      unfollow ??= createJobs.subscribe(keepPromises);
      keepPromises();
    }
  });
  const tryAgain = () => {
    tried.clear();
    keepPromises();
  };
  subscribeForegroundReturn(tryAgain);
  subscribeOnlineReturn(() => {
    asked.clear();
    tryAgain();
  });
});

function keepPromises(): void {
  const { rows, find } = createJobs.get();
  const finished: JobWork[] = [];
  for (const id of publishPromises.get() ?? []) {
    const job = find(id);
    if (job?.status === 'completed' && !tried.has(id)) {
      tried.add(id);
      finished.push(publishableWork(job, resolveFriendlyJobTitle(job)));
    } else if (!job && rows && !asked.has(id)) {
      asked.add(id);
      void fetchCreateJobDetail(id);
    }
  }
  // Another tab has seen the end of the job too. Only one of them may publish.
  if (finished.length > 0) void inOneTab('promises', () => redeemFinishedWorks(finished));
}
