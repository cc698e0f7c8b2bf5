import type { Publication } from '@/kernel/bff/publications/publication';
import { createJobs, fetchCreateJobDetail } from '@/kernel/creation/jobs/job-list';
import { publishedWorkType } from './open-published-work';

type Published = Pick<Publication, 'contentId' | 'kind' | 'jobId'>;

export function isPublishedApp({ contentId, kind }: Published): boolean {
  return isAppId(contentId) || publishedWorkType(kind) === 'app';
}

/**
 * The app that was published, by its own id or by the job that has made it; null for any other work, and when the job
 * is gone.
 */
export async function appOfPublication(published: Published): Promise<string | null> {
  const { contentId, jobId } = published;
  if (isAppId(contentId)) return contentId;
  if (!isPublishedApp(published) || !jobId) return null;
  const known = createJobs.get().find(jobId)?.appId;
  return known ?? (await fetchCreateJobDetail(jobId))?.appId ?? null;
}

function isAppId(contentId: string): boolean {
  return contentId.startsWith('app_');
}
