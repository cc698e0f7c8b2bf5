import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { isSignedIn } from '@/kernel/session/session-settle';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  inThisWorkspace,
  stillCurrentWorkspace,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { hasPublishIntent, hydratePublishIntent, retirePublishIntent } from './publish-intents';
import { loadPublications } from './publish-ledger';
import { hasReceipt, hydratePublishStates, publishLedger, readPublishState } from './publish-state';
import { isPublishableWork, type PublishOutcome, publishWork, withdrawWork } from './publish-work';

interface Redeemed {
  work: PublishableWork;
  /** Null when nothing was tried. */
  outcome: PublishOutcome | null;
}

/** Jobs whose promise is being kept. */
const redeeming = new Set<string>();

/**
 * Publishes those finished works that the user wanted published, and tells the user. Called by whoever notices that
 * jobs have finished. Returns how many were published.
 */
export async function redeemFinishedWorks(works: readonly PublishableWork[]): Promise<number> {
  const bucket = workspaceCacheBucket();
  const finished = works.filter(isPublishableWork);
  if (finished.length === 0) return 0;
  await Promise.all([hydratePublishIntent(), hydratePublishStates()]);
  if (!stillCurrentWorkspace(bucket)) return 0;
  const promised = finished.filter(({ jobId }) => {
    const id = jobId.trim();
    if (redeeming.has(id) || !hasPublishIntent(id)) return false;
    redeeming.add(id);
    return true;
  });
  try {
    // On another device it may have been published by now, and taken down again.
    if (promised.length > 0) await loadPublications();
    const redeemed = await Promise.all(
      promised.map(async (work) => ({ work, outcome: await redeemPublishIntent(work) })),
    );
    if (stillCurrentWorkspace(bucket)) announce(redeemed);
    return redeemed.filter(({ outcome }) => outcome === 'published').length;
  } finally {
    for (const { jobId } of promised) redeeming.delete(jobId.trim());
  }
}

/** Null when nothing was tried. After a failure the promise stands, for the next who sees the work. */
async function redeemPublishIntent(work: PublishableWork): Promise<PublishOutcome | null> {
  const jobId = work.jobId.trim();
  const isDone = publishLedger.get().publications.some((own) => own.jobId === jobId);
  // If it stayed, the work would go public again after a withdrawal.
  if (isDone) await retirePublishIntent(jobId);
  const isBusy = readPublishState(jobId).phase === 'publishing';
  if (isBusy || !hasPublishIntent(jobId) || !isSignedIn()) return null;
  return publishWork(work);
}

function announce(redeemed: readonly Redeemed[]): void {
  const { autoDoneNamed, autoDoneCount, autoQueuedNamed, autoQueuedCount, undo } =
    textsNow(PUBLISH_TEXTS);
  const tell = (wanted: PublishOutcome, named: string, counted: string) => {
    const isOut = ({ work }: Redeemed) => hasReceipt(readPublishState(work.jobId));
    // The user may have taken one down while another was still being published.
    const works = redeemed.filter((one) => one.outcome === wanted && isOut(one));
    if (works.length === 0) return;
    const title = works.length === 1 ? works[0]?.work.title.trim() : '';
    const text = title
      ? interpolate(named, { title })
      : interpolate(counted, { count: works.length });
    const jobIds = works.map(({ work }) => work.jobId);
    const onPress = inThisWorkspace(() => void takeBack(jobIds));
    showToast(text, { action: { label: undo, onPress }, isSo: () => works.some(isOut) });
  };
  tell('published', autoDoneNamed, autoDoneCount);
  tell('queued', autoQueuedNamed, autoQueuedCount);
}

async function takeBack(jobIds: readonly string[]): Promise<void> {
  const bucket = workspaceCacheBucket();
  let taken = 0;
  for (const jobId of jobIds) {
    if (!stillCurrentWorkspace(bucket)) return;
    if (await withdrawWork(jobId)) taken += 1;
  }
  const { withdrawn, retryLater } = textsNow(PUBLISH_TEXTS);
  showToast(taken > 0 ? withdrawn : retryLater);
}
