import { openJobSheet } from '@/kernel/creation/job-sheet/job-in-front';
import { type CreateJob, seedFromAcceptedJob } from '@/kernel/creation/jobs/create-job';
import { sessionUserId } from '@/kernel/session/session-store';
import { whenStageFree } from '@/kernel/stage/when-stage-free';

/** Shows a job once nothing else is in front: a sheet that is just leaving would take this one along. */
export async function showJob(job: CreateJob, title: string): Promise<void> {
  const user = sessionUserId();
  await whenStageFree();
  if (sessionUserId() === user) openJobSheet(seedFromAcceptedJob(job, title));
}
