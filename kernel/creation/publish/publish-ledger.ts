import type { Publication } from '@/kernel/bff/publications/publication';
import { askPublications } from '@/kernel/bff/publications/publications-api';
import { createAccountValue } from '@/kernel/session/account-value';
import { joinSources } from '@/kernel/signals/joined-source';
import { createOnce } from '@/kernel/signals/single-flight';
import {
  GUEST_BUCKET,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { isOut, type OwnPublication } from './own-publications';
import type { ReceiptPhase } from './publish-receipts';
import {
  adoptPublications,
  hasReceipt,
  hydratePublishStates,
  publishLedger,
  readPublishState,
  subscribeOtherTabs,
} from './publish-state';

/** Asks for the server's list, which goes into the home of all that is published. Here stands only whether it has come. */
const list = createAccountValue<true>({
  guest: true,
  rereadAfterMs: 60_000,
  async read() {
    followOtherTabs();
    const bucket = workspaceCacheBucket();
    await hydratePublishStates();
    const askedAt = Date.now();
    const answer = await askPublications();
    if (!answer.ok) return answer;
    if (stillCurrentWorkspace(bucket)) void adoptPublications(answer.value, askedAt);
    return { ok: true, value: true };
  },
});

const followOtherTabs = createOnce(() => subscribeOtherTabs(() => void loadPublications()));

/** All that the user has published, with withdrawn works too, the latest first. Null until the server has told. */
export const myPublications = joinSources(list, publishLedger, (asked, { publications }) => ({
  ...asked,
  value: asked.value && publications.filter(({ title }) => title !== ''),
}));

/** Asks the server; null when they can't be read. */
export async function loadPublications(): Promise<readonly OwnPublication[] | null> {
  const bucket = await settledWorkspaceBucket();
  if (bucket === GUEST_BUCKET) return null;
  const { failure } = await list.load(true);
  return failure || !stillCurrentWorkspace(bucket) ? null : myPublications.get().value;
}

/** Has the user's publications read, unless they are known. */
export async function syncPublishLedger(): Promise<void> {
  await hydratePublishStates();
  await list.load();
}

/** "gone": the platform doesn't know it any more. Null when nobody could tell. */
export async function refreshPublishPhase(jobId: string): Promise<ReceiptPhase | 'gone' | null> {
  if (!jobId.trim() || !(await loadPublications())) return null;
  const state = readPublishState(jobId);
  return hasReceipt(state) ? state.phase : 'gone';
}

/** What others can see of the job's work, or soon can. */
export function findMyPublication({ jobId }: { jobId: string }): Publication | null {
  const known = myPublications.get().value ?? [];
  return known.find((own) => own.jobId === jobId.trim() && isOut(own)) ?? null;
}
