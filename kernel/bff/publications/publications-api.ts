import { ask, askAsUser } from '@/kernel/net/ask';
import { isFailure } from '@/kernel/net/envelope';
import { numberOf, recordOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asId } from '@/kernel/net/values';
import { isSignedIn } from '@/kernel/session/session-settle';
import { readSession } from '@/kernel/session/session-store';
import {
  type Publication,
  type PublicationList,
  parsePublication,
  parsePublicationList,
  unwrapPublications,
} from './publication';
import { type PublishableWork, publishKey, toPublishBody } from './publish-body';

/** What all works of a creator have come to. */
export interface CreatorMetrics {
  totalViews: number;
  totalLikes: number;
  totalComments: number;
  totalShares: number;
  totalBookmarks: number;
  totalPublications: number;
}

export const PUBLICATIONS_PATH = '/v1/publish-bridge/publications';
export const CREATOR_METRICS_PATH = `${PUBLICATIONS_PATH}/metrics`;

/** Those of the signed-in user; null when they can't be read. */
export function fetchPublications(): Promise<PublicationList | null> {
  return askAsUser(PUBLICATIONS_PATH, parsePublicationList).then(valueOr(null));
}

/** The new publication; null when there is none that this work could be sure of. */
export async function publishCreation(work: PublishableWork): Promise<Publication | null> {
  const body = toPublishBody(work, readSession());
  if (!body || !isSignedIn()) return null;
  const jobId = work.jobId.trim();
  const headers = { 'Idempotency-Key': publishKey(jobId) };
  const sent = await ask({ path: PUBLICATIONS_PATH, body, headers }, (answer) =>
    parsePublication(unwrapPublications(answer)),
  );
  if (!sent.ok) {
    const { reason, status, error } = sent.failure;
    // biome-ignore lint/suspicious/noConsole: the user is only told to try again, whatever the reason.
    console.warn('[publishCreation] failed', reason, status, error);
    return null;
  }
  const publication = { ...sent.value, jobId: sent.value.jobId ?? jobId };
  return publication.jobId === jobId ? publication : null;
}

/** Whether the server has taken it back. */
export async function withdrawPublication(contentId: string): Promise<boolean> {
  const id = asId(contentId);
  if (!id || !isSignedIn()) return false;
  const path = `${PUBLICATIONS_PATH}/${encodeURIComponent(id)}`;
  return ask({ path, method: 'delete' }, (body) => !isFailure(body) || null).then(valueOr(false));
}

export function fetchCreatorMetrics(): Promise<CreatorMetrics | null> {
  return askAsUser(CREATOR_METRICS_PATH, readMetrics).then(valueOr(null));
}

function readMetrics(body: unknown): CreatorMetrics | null {
  const payload = unwrapPublications(body);
  const totals = recordOf(payload, 'data') ?? recordOf({ payload }, 'payload');
  if (!totals) return null;
  const total = (snake: string, camel: string) =>
    numberOf(totals, [snake, camel], { fromText: true }) ?? 0;
  return {
    totalViews: total('total_views', 'totalViews'),
    totalLikes: total('total_likes', 'totalLikes'),
    totalComments: total('total_comments', 'totalComments'),
    totalShares: total('total_shares', 'totalShares'),
    totalBookmarks: total('total_bookmarks', 'totalBookmarks'),
    totalPublications: total('total_publications', 'totalPublications'),
  };
}
