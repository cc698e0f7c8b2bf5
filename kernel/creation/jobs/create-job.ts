import type {
  CreationJob,
  CreationKind,
  JobFacts,
  JobWordings,
} from '@/kernel/bff/creation/creation-job';
import { withoutNone } from '@/kernel/net/fields';

/** A row of the user's jobs. What only the job's own sheet shows is not in it. */
export interface CreateJob extends JobFacts {
  id: string;
  i18n?: JobWordings;
}

/** What a job sheet is opened with. */
export interface CreateJobSeed extends Partial<Omit<JobFacts, 'preview'>> {
  id: string;
  /** Shown until the server answers. */
  title: string;
  /** False: there is no job to ask for, and the sheet shows what stands here. */
  live: boolean;
}

/** "podcast" is read, but not started from here. */
export const START_KINDS: readonly CreationKind[] = [
  'music',
  'visual',
  'video',
  'manga',
  'text',
  'code',
  'analysis',
];

export function toCreateJob(job: CreationJob): CreateJob {
  const { jobId, mime, body, panels, panelCount, ...facts } = job;
  return withoutNone({ id: jobId, ...facts });
}

/** The title is what the user asked for, or another text that the caller prefers to the job's own. */
export function seedFromAcceptedJob(job: CreateJob, title: string): CreateJobSeed {
  const { id, kind, status, progress, summary, createdAt, updatedAt } = job;
  return withoutNone({
    id,
    title: title.trim() || job.title?.trim() || kind,
    live: true,
    kind,
    status,
    progress,
    summary,
    createdAt,
    updatedAt,
  });
}
