import { type CreationJob, isJobInFlight } from '@/kernel/bff/creation/creation-job';
import {
  cancelCreationJob,
  deleteCreationJob,
  fetchCreationJob,
  retryCreationJob,
} from '@/kernel/bff/creation/jobs-api';
import { retirePublishIntent } from '@/kernel/creation/publish/publish-intents';
import { dropTodayCreationWork } from '@/kernel/creation/works/today-works';
import { type CreateJobDetail, detailFromJob } from './job-detail';

export type CreateJobActionResult =
  | { outcome: 'cancelled' | 'requeued' | 'unchanged'; detail: CreateJobDetail }
  /** Nothing came back. */
  | { outcome: 'failed'; detail: null };

const SECOND_TRY_MS = 300;

const FAILED: CreateJobActionResult = { outcome: 'failed', detail: null };

/** Takes the id of the job or of the app that it has made. */
export async function fetchCreateJobDetail(id: string): Promise<CreateJobDetail | null> {
  const job = await fetchCreationJob(id);
  return job && detailFromJob(job);
}

export async function cancelCreateJobDetail(id: string): Promise<CreateJobActionResult> {
  const job = await askTwice(() => cancelCreationJob(id));
  if (!job) return FAILED;
  if (job.status !== 'cancelled') return { outcome: 'unchanged', detail: detailFromJob(job) };
  await retirePublishIntent(id);
  return { outcome: 'cancelled', detail: detailFromJob(job) };
}

export async function retryCreateJobDetail(id: string): Promise<CreateJobActionResult> {
  const job = await askTwice(() => retryCreationJob(id));
  if (!job) return FAILED;
  return { outcome: isJobInFlight(job) ? 'requeued' : 'unchanged', detail: detailFromJob(job) };
}

/**
 * Deletes the job wherever the app knows it. It goes at once; a server that doesn't hear of it is asked again by the
 * lists that still name it. False for no id.
 */
export async function removeCreateJobDetail(id: string): Promise<boolean> {
  const jobId = id.trim();
  if (!jobId) return false;
  dropTodayCreationWork(jobId);
  void retirePublishIntent(jobId);
  void deleteCreationJob(jobId);
  return true;
}

/** Only what got no answer at all is asked again. */
async function askTwice(ask: () => Promise<CreationJob | null>): Promise<CreationJob | null> {
  const job = await ask();
  if (job) return job;
  await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_MS));
  return ask();
}
