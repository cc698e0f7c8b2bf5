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

/** Works that were sent: once, until the user or the connection comes back. */
const tried = new Set<string>();
/** Jobs that the list doesn't go back to, and that were asked for by themselves. */
const asked = new Set<string>();
/** While a promise stands the jobs are followed, which has them read. */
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
  // Another tab has seen it end as well.
  if (finished.length > 0) void inOneTab('promises', () => redeemFinishedWorks(finished));
}
