import { askAsUser } from '@/kernel/net/ask';
import { askForSure } from '@/kernel/net/ask-for-sure';
import { isFailure } from '@/kernel/net/envelope';
import { numberOf, recordOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { asId } from '@/kernel/net/values';
import { isSignedInSettled } from '@/kernel/session/session-settle';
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
const CREATOR_METRICS_PATH = `${PUBLICATIONS_PATH}/metrics`;

/** Those of the signed-in user. */
export function askPublications(): Promise<Result<PublicationList>> {
  return askAsUser(PUBLICATIONS_PATH, parsePublicationList);
}

/** For callers who need no reason for a failure. @public */
export function fetchPublications(): Promise<PublicationList | null> {
  return askPublications().then(valueOr(null));
}

/** Publishes a work. Null if it failed, or if the answer is about another work. */
export async function publishCreation(work: PublishableWork): Promise<Publication | null> {
  // The request contains the author, so wait until it is known who is signed in.
  await isSignedInSettled();
  const body = toPublishBody(work, readSession());
  if (!body) return null;
  const jobId = work.jobId.trim();
  const headers = { 'Idempotency-Key': publishKey(jobId) };
  const published = await askForSure({ path: PUBLICATIONS_PATH, body, headers }, (answer) => {
    const publication = parsePublication(unwrapPublications(answer));
    return publication && (publication.jobId ?? jobId) === jobId ? { ...publication, jobId } : null;
  });
  if (published.ok) return published.value;
  const { reason, status, error } = published.failure;
  // biome-ignore lint/suspicious/noConsole: the user is only told to try again.
  console.warn('[publishCreation] failed', reason, status, error);
  return null;
}

export async function withdrawPublication(contentId: string): Promise<boolean> {
  const id = asId(contentId);
  if (!id) return false;
  const path = `${PUBLICATIONS_PATH}/${encodeURIComponent(id)}`;
  return askForSure({ path, method: 'delete' }, (body) => !isFailure(body) || null, true).then(
    valueOr(false),
  );
}

/** For views of a creator’s figures. @public */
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
