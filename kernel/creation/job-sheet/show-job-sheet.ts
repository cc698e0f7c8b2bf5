import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { sessionUserId } from '@/kernel/session/session-store';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { openJobSheet } from './job-in-front';

/** Shows a job once nothing else is in front: a sheet that is just leaving would take this one along. */
export async function showJobSheet(job: CreateJobSeed): Promise<void> {
  const user = sessionUserId();
  await whenStageFree();
  if (sessionUserId() === user) openJobSheet(job);
}
