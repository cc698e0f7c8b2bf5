/*
 * Sends out waiting drafts, reads the day's sources again and ends with one toast. The reload key
 * it returns tells the rooms that a pull took place.
 */
import { useState } from 'react';
import { readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { inboxStore } from '@/kernel/inbox/inbox-store';
import { isSignedIn } from '@/kernel/session/session-settle';
import { flushPendingDraftNotes } from '@/kernel/today/notebook/notes/note-store';
import { flushPendingDraftTasks } from '@/kernel/today/notebook/tasks/task-store';
import { fetchTodayNotes, fetchTodayTasks } from '@/kernel/today/today-probes';
import { useRefresh } from '@/kernel/ui/state/use-refresh';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Pull to refresh: what waits here goes out, and all that the rooms show is read anew. */
export function useTodayRefresh(rereadBrief: () => Promise<boolean>) {
  const [reloadKey, setReloadKey] = useState(0);

  async function reread(): Promise<void> {
    // Drafts go first, so that the reads below can bring them back; a failed flush doesn't stop
    // the refresh.
    await Promise.allSettled([flushPendingDraftNotes(), flushPendingDraftTasks()]);
    setReloadKey((key) => key + 1);
    // Runs beside the other reads, but has no say in whether the pull succeeded.
    const works = readCreateJobs({ force: true });
    const reads = await Promise.allSettled([
      rereadBrief(),
      fetchTodayNotes().then(({ phase }) => phase === 'settled'),
      fetchTodayTasks().then(({ phase }) => phase === 'settled'),
      inboxStore.load(true).then(({ failure }) => failure === null),
    ]);
    await works;
    // One source that answers is enough; a rejected read counts as not reached.
    const isReached = reads.some((read) => read.status === 'fulfilled' && read.value);
    const { refreshed, unreachedTitle } = textsNow(TODAY_TEXTS).today;
    // Guests never see the warning.
    if (isReached || !isSignedIn()) showToast(refreshed);
    else showToast(unreachedTitle, { type: 'warning' });
  }

  return { reloadKey, ...useRefresh(reread) };
}
