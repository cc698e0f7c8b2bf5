import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from './create-job';
import { createJobs, fetchCreateJobDetail, readCreateJobs } from './job-list';
import { findSentWish, isInWords, sentWorks, type Wish } from './sent-wishes';

/**
 * Finds a running job for the very same wish. The options of jobs from other devices are not known, so those count only
 * for a wish without options.
 */
export async function findRunningJob(wish: Wish, prompt: string): Promise<CreateJob | null> {
  const { kind, words, modelId: _, ...options } = wish;
  const { came } = (await findSentWish(wish)) ?? {};
  const last = came ? await fetchCreateJobDetail(came) : null;
  if (last && isJobInFlight(last)) return last;

  if (Object.values(options).some((option) => option?.trim())) return null;
  const isSame = (row: CreateJob) => isJobInFlight(row) && isInWords(row, kind, [words, prompt]);
  // The known list may be old. It is read again, since a job that has ended doesn't fulfill a new wish.
  if (!createJobs.get().rows?.some(isSame)) return null;
  const { rows } = await readCreateJobs();
  // A job of this device has a wish, which may have had other options.
  const sent = await sentWorks.rows();
  return rows?.find((row) => isSame(row) && !sent.some(({ came: id }) => id === row.id)) ?? null;
}
