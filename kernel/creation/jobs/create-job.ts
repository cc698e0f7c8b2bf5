import type { CreationJob, CreationKind, JobFacts } from '@/kernel/bff/creation/creation-job';

/** A job of the user's, with all that is known of it. */
export interface CreateJob extends Omit<CreationJob, 'jobId'> {
  id: string;
}

/** The name that the job sheet uses for the same type. */
export type CreateJobDetail = CreateJob;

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

export function toCreateJob({ jobId, ...facts }: CreationJob): CreateJob {
  return { id: jobId, ...facts };
}

/** The seed of a job that was just accepted. `title` is usually the prompt, and is preferred to the job's own title. */
export function seedFromAcceptedJob(
  { id, title: own, kind }: CreateJob,
  title: string,
): CreateJobSeed {
  return { id, title: title.trim() || own?.trim() || kind, live: true };
}
