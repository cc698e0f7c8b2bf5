import type { Publication } from '@/kernel/bff/publications/publication';
import { fetchPublications } from '@/kernel/bff/publications/publications-api';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import {
  GUEST_BUCKET,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import type { ReceiptPhase } from './publish-receipts';
import {
  adoptPublications,
  hasReceipt,
  hydratePublishStates,
  readPublishState,
} from './publish-state';

/** The workspaces whose publications have been read in this run of the app. */
const synced = new Set<WorkspaceBucket>();

const loadIn = createKeyedSingleFlight(
  async (bucket: WorkspaceBucket): Promise<readonly Publication[] | null> => {
    const list = await fetchPublications();
    if (!list || !stillCurrentWorkspace(bucket)) return null;
    await adoptPublications(list.publications, { complete: list.complete });
    return list.publications;
  },
);

const syncIn = createKeyedSingleFlight(async (bucket: WorkspaceBucket): Promise<void> => {
  await hydratePublishStates();
  if (await loadIn(bucket)) synced.add(bucket);
});

/** All of the user's, withdrawn ones too; null when they can't be read. The states of their jobs follow them. */
export async function loadPublications(): Promise<readonly Publication[] | null> {
  return loadIn(await settledWorkspaceBucket());
}

/** "gone": the platform doesn't know it any more. Null when nobody could tell. */
export async function refreshPublishPhase(jobId: string): Promise<ReceiptPhase | 'gone' | null> {
  if (!jobId.trim() || !(await loadPublications())) return null;
  const state = readPublishState(jobId);
  return hasReceipt(state) ? state.phase : 'gone';
}

/** Reads the user's publications, once in the life of the app. */
export async function syncPublishLedger(): Promise<void> {
  const bucket = await settledWorkspaceBucket();
  if (bucket !== GUEST_BUCKET && !synced.has(bucket)) await syncIn(bucket);
}
