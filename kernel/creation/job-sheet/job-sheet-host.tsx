import { useValue } from '@/kernel/signals/use-value';
import { closeJobSheet, jobInFront } from './job-in-front';
import { CreateJobSheet } from './job-sheet';

/** Draws the job that `openJobSheet` brings to the front. */
export function JobSheetHost() {
  return <CreateJobSheet job={useValue(jobInFront)} onClose={closeJobSheet} />;
}
