import type { Publication } from '@/kernel/bff/publications/publication';
import { askPublications } from '@/kernel/bff/publications/publications-api';
import type { Result } from '@/kernel/net/result';
import { createAccountValue } from '@/kernel/session/account-value';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import {
  GUEST_BUCKET,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import type { ReceiptPhase } from './publish-receipts';
import {
  adoptPublications,
  findPublishedContent,
  hasReceipt,
  hydratePublishStates,
  readPublishState,
} from './publish-state';
import { hideWithdrawn, showPublished } from './withdrawn-contents';

type Publications = readonly Publication[];

/**
 * All that the user has published, with withdrawn works too, the latest first. Stored only here. The jobs' publish
 * states follow from it, so a change of those must not have it read again.
 */
export const myPublications = createAccountValue<Publications>({
  read: readAndAdopt,
  guest: [],
  rereadAfterMs: 60_000,
});

const loadIn = createKeyedSingleFlight(
  async (bucket: WorkspaceBucket): Promise<Publications | null> => {
    if (bucket === GUEST_BUCKET) return null;
    const { value, failure } = await myPublications.load(true);
    return failure || !stillCurrentWorkspace(bucket) ? null : value;
  },
);

/** Asks the server; null when they can't be read. */
export async function loadPublications(): Promise<Publications | null> {
  return loadIn(await settledWorkspaceBucket());
}

/** "gone": the platform doesn't know it any more. Null when nobody could tell. */
export async function refreshPublishPhase(jobId: string): Promise<ReceiptPhase | 'gone' | null> {
  if (!jobId.trim() || !(await loadPublications())) return null;
  const state = readPublishState(jobId);
  return hasReceipt(state) ? state.phase : 'gone';
}

/** Has the user's publications read, unless they are known. */
export async function syncPublishLedger(): Promise<void> {
  await hydratePublishStates();
  await myPublications.load();
}

/** What others can see of the job's work, or soon can. */
export function findMyPublication({ jobId }: { jobId: string }): Publication | null {
  const id = jobId.trim();
  const known = myPublications.get().value ?? [];
  return known.find((item) => item.jobId === id && item.status !== 'withdrawn') ?? null;
}

/** The platform has just taken it. */
export function notePublication(publication: Publication): void {
  const { contentId } = publication;
  myPublications.change((known) => [
    publication,
    ...known.filter((item) => item.contentId !== contentId),
  ]);
  showPublished(contentId);
}

/** It has just been withdrawn. */
export function noteWithdrawal(contentId: string): void {
  const id = contentId.trim();
  myPublications.change((known) =>
    known.map((item) => (item.contentId === id ? { ...item, status: 'withdrawn' } : item)),
  );
  void hideWithdrawn([id]);
}

async function readAndAdopt(): Promise<Result<Publications>> {
  const bucket = workspaceCacheBucket();
  const answer = await askPublications();
  if (!answer.ok) return answer;
  const { publications, complete } = answer.value;
  if (stillCurrentWorkspace(bucket)) await adoptPublications(publications, { complete });
  return { ok: true, value: [...youngerThan(publications), ...publications] };
}

/** Works that were published a moment ago and are not in the server's list yet. Their receipts tell that they exist. */
function youngerThan(listed: Publications): Publications {
  const ids = new Set(listed.map(({ contentId }) => contentId));
  return (myPublications.get().value ?? []).filter(
    ({ contentId, status }) =>
      status !== 'withdrawn' && !ids.has(contentId) && findPublishedContent(contentId) !== null,
  );
}
