import { askPublications } from '@/kernel/bff/publications/publications-api';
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
import {
  hasReceipt,
  hydratePublishStates,
  readPublishState,
  untilTakenDown,
} from './publish-state';
import { isPublishableWork, type PublishOutcome, publishWork, withdrawWork } from './publish-work';

interface Redeemed {
  work: PublishableWork;
  /** Null when nothing was tried. */
  outcome: PublishOutcome | null;
  isStillOut: () => boolean;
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
    const open = await withoutWithdrawn(promised);
    const redeemed: Redeemed[] = await Promise.all(
      open.map(async (work) => {
        const outcome = await redeemPublishIntent(work);
        return { work, outcome, isStillOut: untilTakenDown(work.jobId) };
      }),
    );
    if (stillCurrentWorkspace(bucket)) announce(redeemed);
    return redeemed.filter(({ outcome }) => outcome === 'published').length;
  } finally {
    for (const { jobId } of promised) redeeming.delete(jobId.trim());
  }
}

/** What the user has published and taken down on another device stays down, whatever was promised here before. */
async function withoutWithdrawn(works: readonly PublishableWork[]): Promise<PublishableWork[]> {
  if (works.length === 0) return [];
  const answer = await askPublications();
  const mine = answer.ok ? answer.value.publications : [];
  const gone = new Set(mine.filter(({ status }) => status === 'withdrawn').map((p) => p.jobId));
  for (const { jobId } of works) if (gone.has(jobId.trim())) void retirePublishIntent(jobId);
  return works.filter(({ jobId }) => !gone.has(jobId.trim()));
}

/** Null when nothing was tried. After a failure the promise stands, for the next who sees the work. */
export async function redeemPublishIntent(work: PublishableWork): Promise<PublishOutcome | null> {
  const state = readPublishState(work.jobId);
  // The work is published already. If the promise stayed, the work would go public again after a withdrawal.
  if (hasReceipt(state)) await retirePublishIntent(work.jobId);
  const isOpen = state.phase === 'idle' || state.phase === 'failed';
  if (!isOpen || !hasPublishIntent(work.jobId) || !isPublishableWork(work) || !isSignedIn()) {
    return null;
  }
  const outcome = await publishWork(work);
  if (outcome === 'already-published') await retirePublishIntent(work.jobId);
  return outcome;
}

function announce(redeemed: readonly Redeemed[]): void {
  const { autoDoneNamed, autoDoneCount, autoQueuedNamed, autoQueuedCount, undo } =
    textsNow(PUBLISH_TEXTS);
  const tell = (wanted: PublishOutcome, named: string, counted: string) => {
    // The user may have taken one down while another was still being published.
    const works = redeemed.filter(({ outcome, isStillOut }) => outcome === wanted && isStillOut());
    if (works.length === 0) return;
    const title = works.length === 1 ? works[0]?.work.title.trim() : '';
    const text = title
      ? interpolate(named, { title })
      : interpolate(counted, { count: works.length });
    const jobIds = works.map(({ work }) => work.jobId);
    const onPress = inThisWorkspace(() => void takeBack(jobIds));
    const isSo = () => works.some(({ isStillOut }) => isStillOut());
    showToast(text, { action: { label: undo, onPress }, isSo });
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
