import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { publishSignedIn } from './publish-signed-in';
import { hasReceipt, readPublishState } from './publish-state';
import { publishOutcomeToast } from './publish-words';
import { withdrawWork } from './publish-work';

/**
 * Publishes a work and tells the user the result, with a button to undo it. `onResume` is called when this goes on
 * after a sign-in: the user may be on another screen by then.
 */
export async function publishWithUndo(work: PublishableWork, onResume?: () => void): Promise<void> {
  const undo = inThisWorkspace(() => void takeBack(work.jobId));
  const outcome = await publishSignedIn(work, () => {
    onResume?.();
    void publishWithUndo(work, onResume);
  });
  if (!outcome) return;
  const copy = textsNow(PUBLISH_TEXTS);
  const isNew = outcome === 'published' || outcome === 'queued';
  const action = { label: copy.undo, onPress: undo };
  const isSo = () => hasReceipt(readPublishState(work.jobId));
  showToast(publishOutcomeToast(copy, outcome), isNew ? { action, isSo } : {});
}

async function takeBack(jobId: string): Promise<void> {
  const isGone = await withdrawWork(jobId);
  const { withdrawn, retryLater } = textsNow(PUBLISH_TEXTS);
  showToast(isGone ? withdrawn : retryLater);
}
