import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { createJobs } from '@/kernel/creation/jobs/job-list';
import { useSession } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';
import { withoutLostTries } from './lost-tries';

interface CreateHistoryRead {
  /** Null until they are known. */
  works: readonly CreateJob[] | null;
  /** They could not be read, and none were at hand. */
  unread: boolean;
}

/** What the account has had made. */
export function useCreateHistoryRead(): CreateHistoryRead {
  const signedIn = useSession().kind === 'signed-in';
  const { rows, unread } = useValue(createJobs);
  if (!signedIn) return { works: NONE, unread: false };
  return { works: rows && withoutLostTries(rows), unread };
}

const NONE: readonly never[] = [];
