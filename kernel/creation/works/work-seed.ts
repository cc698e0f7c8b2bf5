import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { seedKindFromCopy } from '@/kernel/creation/jobs/seed-kind';
import { withoutNone } from '@/kernel/net/fields';
import type { CreationWork } from './creation-work';
import { creationKindFromNoteKind } from './work-kinds';

/** What the job sheet is opened with on a work. Only of a job the server knows more. */
export function seedOfWork(work: CreationWork): CreateJobSeed {
  const { id, title, body, kind, source, status, progress, thumbUrl } = work;
  const { prompt, mediaUrl, audioUrl, videoUrl, imageUrl, assetId, createdAt } = work;
  const live = source === 'job';
  return withoutNone<CreateJobSeed>({
    id,
    title,
    live,
    summary: body,
    kind: creationKindFromNoteKind(kind) ?? seedKindFromCopy(title, body),
    ...(live && { status, progress: progress / 100 }),
    coverUrl: thumbUrl,
    prompt,
    mediaUrl,
    audioUrl,
    videoUrl,
    imageUrl,
    assetId,
    createdAt,
  });
}
