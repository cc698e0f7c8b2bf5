import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createJobPercent, detailFromSeed } from '@/kernel/creation/jobs/job-detail';
import { friendlyStatusLabel } from '@/kernel/creation/titles/job-labels';
import { friendlyJobFacts } from '@/kernel/creation/titles/job-meta';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import { placedMedia } from '@/kernel/creation/works/placed-media';
import { seedOfWork } from '@/kernel/creation/works/work-seed';
import { withoutNone } from '@/kernel/net/fields';
import { builtOnce } from './built-once';

/** What the history lists. */
export interface HistoryJob extends CreateJob {
  /** All that is left of it, where no server knows the job any more. */
  seed?: CreateJobSeed;
}

/** Something that the user has had made, or tried to, in the words of a language. */
export interface CreateHistoryEntry extends HistoryJob {
  title: string;
  /** What it is, in a line. */
  body: string;
  /** How it stands, in a word. */
  tag: string;
}

export const historyRow = builtOnce((job: HistoryJob, locale): CreateHistoryEntry => {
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

/** A work of which a note alone tells. */
export function jobOfNoted(work: CreationWork): HistoryJob {
  const seed = seedOfWork(work);
  const { appId, openUrl } = work;
  return withoutNone({ ...detailFromSeed(seed), preview: false, appId, openUrl, seed });
}

/** What the row's sheet is opened with. */
export function seedFromRow({ id, title, seed }: CreateHistoryEntry): CreateJobSeed {
  return seed ?? { id, title, live: true };
}
