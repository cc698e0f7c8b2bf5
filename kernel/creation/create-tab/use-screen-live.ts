import { useState } from 'react';
import { createJobs, readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { useSession } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';

/** What the tab shows of the account, and how it is read again. */
export function useCreateScreenLive() {
  const signedIn = useSession().kind === 'signed-in';
  const { rows } = useValue(createJobs);
  const [refreshing, setRefreshing] = useState(false);

  async function refresh(): Promise<void> {
    if (refreshing) return;
    setRefreshing(true);
    await readCreateJobs({ force: true });
    setRefreshing(false);
  }

  return {
    jobCount: signedIn && rows ? rows.length : 0,
    refreshing,
    refresh: () => void refresh(),
  };
}
