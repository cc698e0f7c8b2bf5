import { useCreateHistoryRead } from '@/kernel/creation/history/use-history-read';
import { readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { useRefresh } from '@/kernel/ui/state/use-refresh';

/** What the tab shows of the account, and how it is read again. */
export function useCreateScreenLive() {
  return {
    jobCount: useCreateHistoryRead().works?.length ?? 0,
    ...useRefresh(() => readCreateJobs({ force: true })),
  };
}
