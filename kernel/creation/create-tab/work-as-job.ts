/*
 * Copies a work into a job field by field and fills the gaps: a missing kind is derived from title
 * and body, and an empty status counts as completed.
 */
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { seedKindFromCopy } from '@/kernel/creation/jobs/seed-kind';
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import { creationKindFromNoteKind } from '@/kernel/creation/works/work-kinds';
import { withoutNone } from '@/kernel/net/fields';

/** A work of the device's own list, for where jobs are shown. */
export function workAsJob(work: CreationWork): CreateJob {
  const { id, title, body, kind, status, progress, thumbUrl, i18n } = work;
  const { prompt, createdAt, assetId, appId, openUrl } = work;
  const { mediaUrl, audioUrl, videoUrl, imageUrl, coverUrl } = work;
  // An empty address becomes undefined here, since the `??` below would pass '' on as a picture.
  const picture = thumbUrl || undefined;
  // Progress goes from percent to a fraction: 40 becomes 0.4.
  return withoutNone({
    id,
    title,
    summary: body,
    kind: creationKindFromNoteKind(kind) ?? seedKindFromCopy(title, body),
    status: status || 'completed',
    progress: progress / 100,
    preview: false,
    prompt,
    createdAt,
    mediaUrl,
    audioUrl,
    videoUrl,
    imageUrl: imageUrl ?? picture,
    coverUrl: coverUrl ?? picture,
    assetId,
    appId,
    openUrl,
    i18n,
  });
}
