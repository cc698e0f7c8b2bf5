import { createJobs, readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { useSession } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';
import { useRefresh } from '@/kernel/ui/state/use-refresh';

/** What the tab shows of the account, and how it is read again. */
export function useCreateScreenLive() {
  const signedIn = useSession().kind === 'signed-in';
  const { rows } = useValue(createJobs);
  return {
    jobCount: signedIn && rows ? rows.length : 0,
    ...useRefresh(() => readCreateJobs({ force: true })),
  };
}
