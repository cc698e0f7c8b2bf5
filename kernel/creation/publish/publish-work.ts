import { discoverFeeds } from '@/kernel/bff/discover/feed';
import { publishCreation, withdrawPublication } from '@/kernel/bff/publications/publications-api';
import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import { withoutNone } from '@/kernel/net/fields';
import { isSignedIn } from '@/kernel/session/session-settle';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { isOut } from './own-publications';
import { retirePublishIntent } from './publish-intents';
import { findMyPublication, loadPublications } from './publish-ledger';
import { phaseOf } from './publish-receipts';
import {
  hydratePublishStates,
  publishLedger,
  readPublishState,
  writePublishState,
} from './publish-state';
import { hideWithdrawn } from './withdrawn-contents';

export type PublishOutcome =
  | 'published'
  /** The platform has it and still looks at it. */
  | 'queued'
  | 'already-published'
  | 'need-finished'
  | 'need-sign-in'
  | 'failed'
  /** No answer came, and the user's publications can't be read either: everybody may see the work. */
  | 'unknown';

export function isPublishableWork({ jobId, status }: PublishableWork): boolean {
  return jobId.trim() !== '' && (!status || status === 'completed');
}

export async function publishWork(work: PublishableWork): Promise<PublishOutcome> {
  const bucket = workspaceCacheBucket();
  const jobId = work.jobId.trim();
  if (!jobId) return 'failed';
  await hydratePublishStates();
  if (!stillCurrentWorkspace(bucket)) return 'failed';
  const { phase } = readPublishState(jobId);
  if (phase === 'published') return 'already-published';
  if (phase === 'queued') return 'queued';
  if (!isPublishableWork(work)) return 'need-finished';
  if (!isSignedIn()) return 'need-sign-in';

  void writePublishState(jobId, { phase: 'publishing' });
  const answered = await publishCreation({ ...work, jobId });
  // The answers may have got lost after the platform has published it.
  const listed = answered ? null : await loadPublications();
  const publication = answered ?? (listed && findMyPublication({ jobId }));
  // If the same work was published and withdrawn before, the server may return that publication. Nobody can see it.
  const outcome = publication && isOut(publication) ? phaseOf(publication.status) : 'failed';
  // Another account is signed in now. The work's owner will find the publication in their list.
  if (!stillCurrentWorkspace(bucket)) return outcome;
  if (!publication || outcome === 'failed') {
    await writePublishState(jobId, { phase: 'failed' });
    return answered || listed ? 'failed' : 'unknown';
  }
  const { contentId, publishedAt } = publication;
  const { kind, summary, coverUrl, mediaUrl, prompt } = work;
  // The answer may say less than was sent.
  const details = { ...withoutNone({ kind, summary, coverUrl, mediaUrl, prompt }), ...publication };
  await writePublishState(jobId, { phase: outcome, contentId, publishedAt }, details);
  // The feeds are asked anew, however young they are.
  discoverFeeds.change(() => null);
  if (stillCurrentWorkspace(bucket)) await retirePublishIntent(jobId);
  return outcome;
}

/** Takes back what the job has made. False when there was nothing, or the server did not. */
export async function withdrawWork(jobId: string): Promise<boolean> {
  const bucket = workspaceCacheBucket();
  await hydratePublishStates();
  const { contentId } = readPublishState(jobId);
  return contentId !== undefined && stillCurrentWorkspace(bucket)
    ? withdrawPublicationById(contentId, jobId)
    : false;
}

/** The same for one publication: its job may not be known here, or have others. */
export async function withdrawPublicationById(contentId: string, jobId = ''): Promise<boolean> {
  const bucket = workspaceCacheBucket();
  const id = contentId.trim();
  if (!(await withdrawPublication(id)) && !(await isListedAsDown(id))) return false;
  if (stillCurrentWorkspace(bucket)) {
    await Promise.all([hideWithdrawn([id]), retirePublishIntent(jobId)]);
  }
  return true;
}

/** The answers may have got lost after the platform has withdrawn it. */
async function isListedAsDown(contentId: string): Promise<boolean> {
  if (!(await loadPublications())) return false;
  // A long list comes in part: what it lacks is out as long as nobody says otherwise.
  const { publications } = publishLedger.get();
  return !publications.some((own) => own.contentId === contentId && isOut(own));
}
