import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from './create-job';
import { createJobs, fetchCreateJobDetail, readCreateJobs } from './job-list';
import { findSentWish, type Wish, wishOfJob } from './sent-wishes';

/**
 * Finds a running job for the very same wish. The options of jobs from other devices are not known, so those count only
 * for a wish without options.
 */
export async function findRunningJob(wish: Wish, prompt: string): Promise<CreateJob | null> {
  const { kind, words, modelId: _, ...options } = wish;
  const { jobId } = (await findSentWish(wish)) ?? {};
  const last = jobId ? await fetchCreateJobDetail(jobId) : null;
  if (last && isJobInFlight(last)) return last;

  if (Object.values(options).some((option) => option?.trim())) return null;
  const isSame = (row: CreateJob) =>
    isJobInFlight(row) && row.kind === kind && [words, prompt].includes(row.prompt?.trim() ?? '');
  // The known list may be old. It is read again, since a job that has ended doesn't fulfill a new wish.
  if (!createJobs.get().rows?.some(isSame)) return null;
  const rows = (await readCreateJobs()).rows?.filter(isSame) ?? [];
  const wishes = await Promise.all(rows.map(({ id }) => wishOfJob(id)));
  return rows.find((_, at) => wishes[at] === null) ?? null;
}
