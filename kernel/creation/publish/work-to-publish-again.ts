import type { Publication } from '@/kernel/bff/publications/publication';
import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import { fetchCreateJobDetail } from '@/kernel/creation/jobs/job-list';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { publishableWork, republishableWork } from './publishable-work';

export interface OwnWork {
  jobId: string;
  title: string;
}

/** Picture, sound and kind stand with the job. Where that has been deleted, the publication knows them too. */
export async function workToPublishAgain(
  { jobId, title }: OwnWork,
  publication: Publication | null,
): Promise<PublishableWork | null> {
  const bucket = workspaceCacheBucket();
  const detail = await fetchCreateJobDetail(jobId);
  // It must not appear under the name of the next account.
  if (!stillCurrentWorkspace(bucket)) return null;
  if (detail) return publishableWork(detail, title);
  return publication && republishableWork({ ...publication, jobId });
}
