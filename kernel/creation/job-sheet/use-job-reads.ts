import { type RefObject, useEffect, useEffectEvent } from 'react';
import { fetchCreateJobDetail } from '@/kernel/creation/jobs/job-actions';
import type { CreateJobDetail } from '@/kernel/creation/jobs/job-detail';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { lookAgainAndAgain } from './poll-steps';

interface JobReads {
  /** Null while there is nothing to read: no job, or one that no server knows. */
  jobId: string | null;
  /** It may still change by itself. */
  moving: boolean;
  /** Counts what the user has asked for: the first answer is older than a wish that came meanwhile. */
  wishes: RefObject<number>;
  onDetail: (jobId: string, detail: CreateJobDetail) => void;
}

/** Reads a job when it is opened, and again and again for as long as it is being made. */
export function useJobReads({ jobId, moving, wishes, onDetail }: JobReads): void {
  const take = useEffectEvent(onDetail);

  useEffect(() => {
    if (jobId === null) return;
    let open = true;
    const wish = wishes.current;
    void fetchCreateJobDetail(jobId).then((detail) => {
      if (open && detail && wishes.current === wish) take(jobId, detail);
    });
    return () => {
      open = false;
    };
  }, [jobId, wishes]);

  useEffect(() => {
    if (jobId === null || !moving) return;
    let open = true;
    const look = async () => {
      const detail = await fetchCreateJobDetail(jobId);
      if (open && detail) take(jobId, detail);
    };
    const end = lookAgainAndAgain(() => void look());
    // A phone stops the clock of an app that is away.
    const unsubscribe = subscribeForegroundReturn(() => void look());
    return () => {
      open = false;
      end();
      unsubscribe();
    };
  }, [jobId, moving]);
}
