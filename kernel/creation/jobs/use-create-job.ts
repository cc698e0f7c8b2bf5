import { useEffect } from 'react';
import { useValue } from '@/kernel/signals/use-value';
import type { CreateJob } from './create-job';
import { createJobs, fetchCreateJobDetail } from './job-list';

/** A job as it was last read; null while nothing is known of it. One that the list lacks is read by itself. */
export function useCreateJob(jobId: string): CreateJob | null {
  const { rows, unread, find } = useValue(createJobs);
  const job = find(jobId);
  const isMissing = job === null && (rows !== null || unread);
  useEffect(() => {
    if (isMissing) void fetchCreateJobDetail(jobId);
  }, [jobId, isMissing]);
  return job;
}
