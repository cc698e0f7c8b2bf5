import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { sessionUserId } from '@/kernel/session/session-store';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { jobInFront, openJobSheet } from './job-in-front';

/**
 * Shows a job once nothing else is in front: a sheet that is just leaving would take this one along. Resolves when it is
 * closed again, since its code may come late, and what was opened meanwhile would have to give way.
 */
export async function showJobSheet(job: CreateJobSeed): Promise<void> {
  const user = sessionUserId();
  await whenStageFree();
  if (sessionUserId() !== user) return;
  openJobSheet(job);
  await new Promise<void>((done) => {
    const leave = jobInFront.subscribe((shown) => {
      if (shown) return;
      leave();
      done();
    });
  });
}
