import { useRef, useState } from 'react';
import { isJobInFlight, type JobFacts } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import type { CreateJobDetail } from '@/kernel/creation/jobs/job-detail';
import { createJobs, readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { useValue } from '@/kernel/signals/use-value';
import { useJobReads } from './use-job-reads';

/**
 * A job as it was last heard of, for a place that only tells how it stands; null while nothing is known. It is read
 * again for as long as it is being made, but not while the place `rests`, and anew after that.
 */
export function useFollowedJob(jobId: string, rests: boolean): JobFacts | null {
  const row = useValue(createJobs)?.rows.find(({ id }) => id === jobId) ?? null;
  const [read, setRead] = useState<{ detail: CreateJobDetail; row: CreateJob | null } | null>(null);
  // A row that has come since is newer.
  const job = read && read.row === row ? read.detail : row;
  const isMoving = job !== null && isJobInFlight(job);
  const wishes = useRef(0);

  useJobReads({
    jobId: rests || job?.status === 'completed' ? null : jobId,
    moving: isMoving,
    wishes,
    onDetail(_, detail) {
      setRead({ detail, row });
      // The list keeps how it ended, for the next time that the place is drawn.
      if (isMoving && !isJobInFlight(detail)) void readCreateJobs({ force: true });
    },
  });
  return job;
}
