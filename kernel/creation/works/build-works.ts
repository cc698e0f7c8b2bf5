import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { createJobPercent } from '@/kernel/creation/jobs/job-detail';
import { friendlyStatusLabel } from '@/kernel/creation/titles/job-labels';
import { resolveFriendlyJobMeta } from '@/kernel/creation/titles/job-meta';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { withoutNone } from '@/kernel/net/fields';
import type { CreationWork } from './creation-work';
import { deduplicateAndMergeWorks, newestWorksFirst } from './merge-works';
import { placedMedia } from './placed-media';
import { resolveWorkCover } from './work-cover';
import { noteKindFromCreationKind, workMediaKind } from './work-kinds';

/** The works that the jobs make, newest first, in the words of a language. */
export function buildWorks(jobs: readonly CreateJob[], locale: LocaleCode): CreationWork[] {
  const works = new Map<string, CreationWork>();
  for (const job of jobs) {
    const id = job.id.trim();
    if (id && !works.has(id)) works.set(id, toWork({ ...job, id }, locale));
  }
  return newestWorksFirst(deduplicateAndMergeWorks([...works.values()]));
}

function toWork(job: CreateJob, locale: LocaleCode): CreationWork {
  const { id, status, prompt, assetId, appId, openUrl, i18n, updatedAt, createdAt } = job;
  const title = resolveFriendlyJobTitle(job, locale);
  const kind = noteKindFromCreationKind(job.kind);
  return withoutNone<CreationWork>({
    id,
    title,
    body: resolveFriendlyJobMeta(job, title, locale),
    kind,
    mediaKind: workMediaKind(kind),
    thumbUrl: resolveWorkCover({ ...job, kind }),
    progress: createJobPercent(job),
    status,
    statusLabel: friendlyStatusLabel(status, locale),
    source: 'job',
    createdAt: updatedAt ?? createdAt ?? new Date().toISOString(),
    prompt,
    assetId,
    appId,
    openUrl,
    i18n,
    ...placedMedia(job),
  });
}
