import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from './create-job';
import { createJobs, fetchCreateJobDetail, readCreateJobs } from './job-list';
import { findSentWish, type Wish, wishOfJob } from './sent-wishes';

/**
 * A job that is already at work on the very same wish. Of jobs that were started elsewhere the options are not known:
 * they only answer a wish without any.
 */
export async function findRunningJob(wish: Wish, prompt: string): Promise<CreateJob | null> {
  const { kind, words, modelId: _, ...options } = wish;
  const { jobId } = (await findSentWish(wish)) ?? {};
  const last = jobId ? await fetchCreateJobDetail(jobId) : null;
  if (last && isJobInFlight(last)) return last;

  if (Object.values(options).some((option) => option?.trim())) return null;
  const isSame = (row: CreateJob) =>
    isJobInFlight(row) && row.kind === kind && [words, prompt].includes(row.prompt?.trim() ?? '');
  // What is at hand may be old: the job may have ended since, and then it answers no new wish.
  if (!createJobs.get().rows?.some(isSame)) return null;
  const rows = (await readCreateJobs()).rows?.filter(isSame) ?? [];
  const wishes = await Promise.all(rows.map(({ id }) => wishOfJob(id)));
  return rows.find((_, at) => wishes[at] === null) ?? null;
}
