import type { Publication } from '@/kernel/bff/publications/publication';
import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import type { CreateJobDetail } from '@/kernel/creation/jobs/create-job';
import { withoutNone } from '@/kernel/net/fields';
import type { JobWork } from './open-published-work';

/** What is published of a job. A picture stands in for the media of a work that has no other. */
export function publishableWork(detail: CreateJobDetail, title: string): JobWork {
  const { id, status, kind, summary, assetId, appId, prompt, panels } = detail;
  const { coverUrl, imageUrl, mediaUrl, audioUrl, videoUrl } = detail;
  return withoutNone({
    jobId: id,
    title,
    status,
    kind,
    summary,
    coverUrl: coverUrl ?? imageUrl,
    mediaUrl: mediaUrl ?? audioUrl ?? videoUrl ?? imageUrl ?? coverUrl,
    assetId,
    appId,
    prompt,
    panels,
  });
}

/** The same of a publication whose job is gone: all that it was published with, and how it was made. */
export function republishableWork({
  jobId,
  title,
  kind,
  summary,
  coverUrl,
  mediaUrl,
  prompt,
  negativePrompt,
  model,
  aiGeneration,
}: Publication & { jobId: string }): PublishableWork {
  return {
    ...aiGeneration,
    ...withoutNone({ jobId, title, kind, summary, coverUrl, mediaUrl }),
    ...withoutNone({ prompt, negativePrompt, model }),
  };
}
