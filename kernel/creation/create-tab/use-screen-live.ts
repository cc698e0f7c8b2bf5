import { useState } from 'react';
import { createJobs, readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { cachedWorks } from '@/kernel/creation/works/today-works';
import { useSession } from '@/kernel/hooks';
import { useRereadOnReturn } from '@/kernel/signals/return-hooks';
import { useValue } from '@/kernel/signals/use-value';

/** What the tab shows of the account, and how it is read again. */
export function useCreateScreenLive() {
  const signedIn = useSession().kind === 'signed-in';
  const jobs = useValue(createJobs)?.rows ?? [];
  const { works } = useValue(cachedWorks);
  const [refreshing, setRefreshing] = useState(false);

  const reread = () => void readCreateJobs({ force: true });
  useRereadOnReturn(reread);

  async function refresh(): Promise<void> {
    if (refreshing) return;
    setRefreshing(true);
    await readCreateJobs({ force: true });
    setRefreshing(false);
  }

  return {
    jobCount: signedIn ? jobs.length || works.length : 0,
    refreshing,
    reread,
    refresh: () => void refresh(),
  };
}
