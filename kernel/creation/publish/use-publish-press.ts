/*
 * Turns the publish block's buttons into steps that run one at a time and each end in a toast. A
 * step resolves to true when the publication has changed, and only then is `onChanged` called. The
 * same press either publishes or, while the work is queued, asks about its progress. The steps
 * stand outside the hook, so `publish` can also start itself again after a sign-in.
 */
import { useState } from 'react';
import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import { showJobSheet } from '@/kernel/creation/job-sheet/show-job-sheet';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { publishSignedIn } from './publish-signed-in';
import { publishOutcomeToast } from './publish-words';
import { type JobPublication, usePublishState } from './use-publish-state';

/** One action on the publication, which tells the user the result. True when the publication has changed. */
type Step = () => Promise<boolean>;

/** What the buttons of the publish block do, one at a time. */
export function usePublishPress(work: PublishableWork, onChanged?: () => void) {
  const [asking, setAsking] = useState(false);
  const publication = usePublishState(work.jobId);
  const { state } = publication;
  // `asking` covers the whole step started here, while `publication.busy` also covers a publish
  // request for this job that was started elsewhere.
  const busy = asking || publication.busy;

  async function run(step: Step): Promise<void> {
    if (busy) return;
    setAsking(true);
    // `finally` frees the buttons even when the step rejects; `onChanged` is then skipped.
    const hasChanged = await step().finally(() => setAsking(false));
    if (hasChanged) onChanged?.();
  }

  return {
    state,
    busy,
    press() {
      const isQueued = state.phase === 'queued';
      void run(() => (isQueued ? recheck(publication) : publish(work)));
    },
    withdraw: () => void run(() => withdraw(publication)),
  };
}

async function publish(work: PublishableWork): Promise<boolean> {
  const outcome = await publishSignedIn(work, () => {
    // The sign-in has closed the sheet with this button, so it is opened again.
    void showJobSheet({ id: work.jobId, title: work.title, live: true });
    // This attempt doesn't go through `run`, so it tells its result by toast alone.
    void publish(work);
  });
  // Without an outcome there is nothing to tell yet, so no toast appears.
  if (!outcome) return false;
  showToast(publishOutcomeToast(textsNow(PUBLISH_TEXTS), outcome));
  // Every other outcome counts as a change, "queued" included.
  return outcome !== 'need-finished' && outcome !== 'failed';
}

async function recheck(publication: JobPublication): Promise<boolean> {
  const phase = await publication.recheck();
  const { retryLater, queuedStill, withdrawn, published } = textsNow(PUBLISH_TEXTS);
  if (phase === null) showToast(retryLater);
  else if (phase === 'queued') showToast(queuedStill);
  else showToast(phase === 'gone' ? withdrawn : published);
  // Null and "queued" leave things as they were: the user gets a toast, but `onChanged` isn't
  // called.
  return phase === 'gone' || phase === 'published';
}

async function withdraw(publication: JobPublication): Promise<boolean> {
  const isGone = await publication.withdraw();
  const { retryLater, withdrawn } = textsNow(PUBLISH_TEXTS);
  showToast(isGone ? withdrawn : retryLater);
  return isGone;
}
