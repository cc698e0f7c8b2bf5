import type { Publication } from '@/kernel/bff/publications/publication';
import { createJobs, fetchCreateJobDetail } from '@/kernel/creation/jobs/job-list';
import { publishedWorkType } from './open-published-work';

type Published = Pick<Publication, 'kind' | 'jobId'>;

/** The app that was published, by the job that has made it; null for any other work, and when the job is gone. */
export async function appOfPublication({ kind, jobId }: Published): Promise<string | null> {
  if (publishedWorkType(kind) !== 'app' || !jobId) return null;
  const known = createJobs.get().find(jobId)?.appId;
  return known ?? (await fetchCreateJobDetail(jobId))?.appId ?? null;
}
