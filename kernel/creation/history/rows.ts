import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createJobPercent } from '@/kernel/creation/jobs/job-detail';
import { friendlyStatusLabel } from '@/kernel/creation/titles/job-labels';
import { friendlyJobFacts } from '@/kernel/creation/titles/job-meta';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { placedMedia } from '@/kernel/creation/works/placed-media';
import { withoutNone } from '@/kernel/net/fields';
import { builtOnce } from './built-once';

/** Something that the user has had made, or tried to, in the words of a language. */
export interface CreateHistoryEntry extends CreateJob {
  title: string;
  /** What it is, in a line. */
  body: string;
  /** How it stands, in a word. */
  tag: string;
}

export const historyRow = builtOnce((job: CreateJob, locale): CreateHistoryEntry => {
  const title = resolveFriendlyJobTitle(job, locale);
  const label = friendlyStatusLabel(job.status, locale);
  return withoutNone({
    ...job,
    ...placedMedia(job),
    title,
    body: friendlyJobFacts(job, title, locale).join(' · '),
    tag: isJobInFlight(job) ? `${label} · ${createJobPercent(job)}%` : label,
  });
});

/** What the row's sheet is opened with. */
export function seedFromRow({ id, title }: CreateHistoryEntry): CreateJobSeed {
  return { id, title, live: true };
}
