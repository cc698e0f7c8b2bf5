/*
 * Turns a job's detail into the record that publishing takes, filling gaps in cover and media from
 * its other addresses.
 */
import type { CreateJobDetail } from '@/kernel/creation/jobs/job-detail';
import type { JobWork } from '@/kernel/creation/publish/open-published-work';
import { withoutNone } from '@/kernel/net/fields';

/** What is published of a job. */
export function publishableWork(detail: CreateJobDetail, title: string): JobWork {
  const { id, status, kind, summary, assetId, appId, prompt, panels } = detail;
  const { coverUrl, imageUrl, mediaUrl, audioUrl, videoUrl } = detail;
  // A song with only `audioUrl` and `imageUrl` gets the audio as its media and the picture as its
  // cover.
  return withoutNone({
    jobId: id,
    title,
    status,
    kind,
    summary,
    coverUrl: coverUrl ?? imageUrl,
    mediaUrl: mediaUrl ?? audioUrl ?? videoUrl ?? imageUrl,
    assetId,
    appId,
    prompt,
    panels,
  });
}
