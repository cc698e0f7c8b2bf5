/*
 * Shows a toast whose undo button takes back the publishing of a group of jobs. Undoing first
 * retires the promises, then waits for any publishing under way to end, and withdraws the works
 * that have a receipt by then. A last toast tells which of the three outcomes it was.
 */
import { retirePublishIntent } from '@/kernel/creation/publish/publish-intents';
import {
  hasReceipt,
  hydratePublishStates,
  type PublishState,
  readPublishState,
  subscribePublishState,
} from '@/kernel/creation/publish/publish-state';
import { withdrawWork } from '@/kernel/creation/publish/publish-work';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';

/** Says that the works will be published once they are finished, with a button to undo it. */
export function tellPublishing(jobIds: readonly string[]): void {
  const { autoAccepted, undo } = textsNow(PUBLISH_TEXTS);
  const onPress = inThisWorkspace(() => void takeBack(jobIds));
  showToast(autoAccepted, { type: 'success', action: { label: undo, onPress } });
}

/** A quick job may be finished by now, and its work public. */
async function takeBack(jobIds: readonly string[]): Promise<void> {
  // The stored states have to be loaded before publishingOver reads them.
  await Promise.all([hydratePublishStates(), ...jobIds.map(retirePublishIntent)]);
  const states = await Promise.all(jobIds.map(publishingOver));
  // Promise.all keeps the order of jobIds, so the same index finds the state of each job.
  const published = jobIds.filter((_, at) => hasReceipt(states[at] as PublishState));
  const withdrawn = await Promise.all(published.map(withdrawWork));
  const texts = textsNow(PUBLISH_TEXTS);
  // A single withdrawal that fails is enough for the retry message, even if the others succeeded.
  if (published.length === 0) showToast(texts.autoRetired);
  else if (withdrawn.every(Boolean)) showToast(texts.withdrawn);
  else showToast(texts.retryLater, { type: 'error' });
}

/**
 * Resolves with the first state that is not publishing, at once if that holds already. Reading and
 * subscribing happen without an await between them, so no change is missed.
 */
function publishingOver(jobId: string): Promise<PublishState> {
  const state = readPublishState(jobId);
  if (state.phase !== 'publishing') return Promise.resolve(state);
  return new Promise((resolve) => {
    const end = subscribePublishState((id, next) => {
      if (id !== jobId || next.phase === 'publishing') return;
      end();
      resolve(next);
    });
  });
}
