/*
 * Joins jobs and notes into one list of works. Notes are first indexed by the job they tell of,
 * then each job becomes a work and picks up its note, and leftover notes become works themselves.
 * Last, works with the same fingerprint are merged and the result is sorted.
 */
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { createJobPercent } from '@/kernel/creation/jobs/job-detail';
import { friendlyStatusLabel } from '@/kernel/creation/titles/job-labels';
import { resolveFriendlyJobMeta } from '@/kernel/creation/titles/job-meta';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { withoutNone } from '@/kernel/net/fields';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { jobIdOfNote } from './ai-notes';
import type { CreationWork } from './creation-work';
import { deduplicateAndMergeWorks, newestWorksFirst } from './merge-works';
import { workOfNote } from './note-work';
import { placedMedia } from './placed-media';
import { resolveWorkCover } from './work-cover';
import { noteKindFromCreationKind, workMediaKind } from './work-kinds';

/**
 * The works that the jobs make, newest first, in the words of a language. A note that tells of a job belongs to its
 * work, or stands for it once the job is listed no more.
 */
export function buildWorks(
  jobs: readonly CreateJob[],
  locale: LocaleCode,
  notes: readonly TodayNote[] = [],
): CreationWork[] {
  // The first note for a job wins; later ones are ignored, as are notes that belong to no job.
  const noteOf = new Map<string, TodayNote>();
  for (const note of notes) {
    const jobId = jobIdOfNote(note);
    if (jobId && !noteOf.has(jobId)) noteOf.set(jobId, note);
  }
  const works = new Map<string, CreationWork>();
  for (const job of jobs) {
    // Ids are trimmed before use as keys, and a job with a blank id is skipped. Of two jobs with
    // one id, the first stays.
    const id = job.id.trim();
    if (id && !works.has(id)) works.set(id, toWork({ ...job, id }, locale, noteOf.get(id)));
  }
  // With jobs a and b and notes for b and c, b carries its note and c is built from its note
  // alone.
  for (const [jobId, note] of noteOf) {
    if (!works.has(jobId)) works.set(jobId, workOfNote(note, locale));
  }
  // Sorting comes after merging, because a merge can change a work's date.
  return newestWorksFirst(deduplicateAndMergeWorks([...works.values()]));
}

function toWork(job: CreateJob, locale: LocaleCode, note?: TodayNote): CreationWork {
  const { id, status, prompt, assetId, appId, openUrl, i18n, updatedAt, createdAt } = job;
  // Needed before the body, which leaves out a detail that the title already says.
  const title = resolveFriendlyJobTitle(job, locale);
  const kind = noteKindFromCreationKind(job.kind);
  // Merging spreads one work over another, so a key holding undefined would hide the other's
  // value. The date prefers the last update, and a job without dates counts as made now.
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
    noteId: note?.id,
    conversation: note?.conversation,
    ...placedMedia(job),
  });
}
