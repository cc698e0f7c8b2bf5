import { createJobs } from '@/kernel/creation/jobs/job-list';
import { type CreationWorksRead, cachedWorks } from '@/kernel/creation/works/today-works';
import { useSession } from '@/kernel/hooks';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { withoutLostTries } from './lost-tries';
import { type HistoryJob, jobOfNoted } from './rows';

interface CreateHistoryRead {
  /** Null until they are known. */
  works: readonly HistoryJob[] | null;
  /** They could not be read, and none were at hand. */
  unread: boolean;
}

/** Stands in for the works from the notes. They are only needed when the server has no jobs. */
const UNASKED = createCell<CreationWorksRead>({ works: null, unread: false });

/** What the account has had made; where the server has no jobs any more, the works that Today still knows. */
export function useCreateHistoryRead(): CreateHistoryRead {
  const signedIn = useSession().kind === 'signed-in';
  const { rows, unread } = useValue(createJobs);
  const noted = useValue(signedIn && rows?.length === 0 ? cachedWorks : UNASKED).works;
  if (!signedIn) return { works: NONE, unread: false };
  return { works: noted?.map(jobOfNoted) ?? (rows && withoutLostTries(rows)), unread };
}

const NONE: readonly never[] = [];
