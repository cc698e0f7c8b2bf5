/*
 * Merges the threads that the workspace keeps into those on this device. It walks the workspace's
 * threads, looks up singly some of the device's lines that the walk did not bring, and joins the
 * result to the store. The workspace can change during any wait, so the bucket is checked after
 * the walk, before each look-up and right before the merge; a run that has lost its bucket ends
 * with null.
 */
import { loadArchivedSessions } from '@/kernel/assistant/history/chat-archive';
import { mapThreads } from '@/kernel/assistant/lines/keep-extras';
import { type AssistantExtras, THREAD_IDS } from '@/kernel/bff/threads/assistant-line';
import type { WorkspaceThreadRow } from '@/kernel/bff/threads/thread-row';
import { fetchWorkspaceThread, walkWorkspaceThreads } from '@/kernel/bff/threads/threads-api';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import {
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { clearedLines } from './cleared-lines';
import { isWorkspaceLineId, joinWorkspace, withoutArchived } from './join-workspace';
import { landedLineId } from './post-lines';
import { changeThreads, loadAssistantExtras } from './threads-store';

const MOST_LOOKED_UP = 16;

const hydrate = createKeyedSingleFlight(hydrateBucket);

/** Takes in what the workspace keeps. Null for a guest, and when it could not be read. */
export async function hydrateAssistantExtrasFromWorkspace(): Promise<AssistantExtras | null> {
  const isSignedIn = await isSignedInSettled();
  return isSignedIn ? hydrate(await settledWorkspaceBucket()) : null;
}

async function hydrateBucket(bucket: WorkspaceBucket): Promise<AssistantExtras | null> {
  const walk = await walkWorkspaceThreads();
  if (!walk || !stillCurrentWorkspace(bucket)) return null;
  const { threads: fetched, isWhole } = walk;
  const device = await loadAssistantExtras();
  const missing = missingIds(device, fetched);
  const lookedUp = missing.slice(-MOST_LOOKED_UP);
  // With 20 missing ids the last 16 are looked up and the first 4 count as gone unasked. After a
  // partial walk they don't, since they may lie in the part that was not read.
  const gone = new Set(isWhole ? missing.slice(0, -MOST_LOOKED_UP) : []);
  const found: WorkspaceThreadRow[] = [];
  for (const id of lookedUp) {
    if (!stillCurrentWorkspace(bucket)) return null;
    // No answer, or one with neither a line nor status 403 or 404, leaves the id out of `gone`: a
    // failed request does not prove a deletion.
    const answer = await fetchWorkspaceThread(id);
    if (answer?.line) found.push(answer.line);
    // The line is no longer in its old thread: the workspace has deleted it, or moved it to another one.
    if (answer && (answer.line || [403, 404].includes(answer.status))) gone.add(id);
  }
  const sessions = await loadArchivedSessions();
  const cleared = await clearedLines.load();
  if (!stillCurrentWorkspace(bucket)) return null;
  // A line found singly goes to the thread that the workspace names for it, after those the walk
  // brought.
  const server = mapThreads((thread) => [
    ...fetched[thread],
    ...found.flatMap(({ threadId, ...line }) => (threadId === thread ? [line] : [])),
  ]);
  // Joins with `newest`, not with `device`, which was read before the look-ups and may be out of
  // date by now.
  await changeThreads((newest) =>
    joinWorkspace(newest, {
      threads: withoutArchived(server, newest, sessions, cleared, landedLineId),
      gone,
    }),
  );
  return loadAssistantExtras();
}

function missingIds(device: AssistantExtras, server: AssistantExtras): string[] {
  const known = new Set(THREAD_IDS.flatMap((thread) => server[thread].map(({ id }) => id)));
  const lines = THREAD_IDS.flatMap((thread) => device[thread]);
  // Ids that are not the workspace's own are skipped, as their absence there says nothing.
  return lines.flatMap(({ id }) => (isWorkspaceLineId(id) && !known.has(id) ? [id] : []));
}
