import { type CreationJob, isJobInFlight } from '@/kernel/bff/creation/creation-job';
import {
  cancelCreationJob,
  deleteCreationJob,
  retryCreationJob,
} from '@/kernel/bff/creation/jobs-api';
import { retirePublishIntent } from '@/kernel/creation/publish/publish-intents';
import { markWorkDeleted } from '@/kernel/creation/works/deleted-works';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import { deleteTodayNote } from '@/kernel/today/notebook/notes/note-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { CreateJobDetail } from './create-job';
import { takeCreateJob } from './job-list';

export type CreateJobActionResult =
  | { outcome: 'cancelled' | 'requeued' | 'unchanged'; detail: CreateJobDetail }
  /** Nothing came back. */
  | { outcome: 'failed'; detail: null };

const SECOND_TRY_MS = 300;

const FAILED: CreateJobActionResult = { outcome: 'failed', detail: null };

/** What the server is being asked to do with jobs, until it has answered. */
export const changingJobs = new Map<string, Promise<unknown>>();

export async function cancelCreateJobDetail(id: string): Promise<CreateJobActionResult> {
  const detail = await change(id, cancelCreationJob);
  if (!detail) return FAILED;
  if (detail.status !== 'cancelled') return { outcome: 'unchanged', detail };
  await retirePublishIntent(id);
  return { outcome: 'cancelled', detail };
}

export async function retryCreateJobDetail(id: string): Promise<CreateJobActionResult> {
  const detail = await change(id, retryCreationJob);
  if (!detail) return FAILED;
  return { outcome: isJobInFlight(detail) ? 'requeued' : 'unchanged', detail };
}

/**
 * Deletes the job everywhere in the app at once. If the request to the server gets lost, it is repeated when a list
 * still has the job. False for an empty id.
 */
export async function removeCreateJobDetail(id: string): Promise<boolean> {
  const jobId = id.trim();
  if (!jobId) return false;
  markWorkDeleted(jobId);
  // Of some works only the note is left.
  if (todayNotes.get()?.some(({ id: noteId }) => noteId === jobId)) {
    void deleteTodayNote(jobId);
    return true;
  }
  void retirePublishIntent(jobId);
  void deleteCreationJob(jobId);
  return true;
}

type Ask = (id: string) => Promise<CreationJob | null>;

function change(id: string, ask: Ask): Promise<CreateJobDetail | null> {
  const answer = askTwice(id, ask).finally(() => changingJobs.delete(id));
  changingJobs.set(id, answer);
  return answer;
}

/** Asks a second time if the first request got no answer. The answer also updates the list of jobs. */
async function askTwice(id: string, ask: Ask): Promise<CreateJobDetail | null> {
  const bucket = workspaceCacheBucket();
  let job = await ask(id);
  if (!job) {
    await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_MS));
    if (!stillCurrentWorkspace(bucket)) return null;
    job = await ask(id);
  }
  return job && stillCurrentWorkspace(bucket) ? takeCreateJob(job) : null;
}
