/*
 * Opens the job sheet for an accepted job, seeded with the given title.
 */
import { showJobSheet } from '@/kernel/creation/job-sheet/show-job-sheet';
import { type CreateJob, seedFromAcceptedJob } from '@/kernel/creation/jobs/create-job';

export function showJob(job: CreateJob, title: string): Promise<void> {
  return showJobSheet(seedFromAcceptedJob(job, title));
}
