import { useState } from 'react';
import { isJobLost } from '@/kernel/bff/creation/creation-job';
import { handleHistoryAppRowOpen } from '@/kernel/creation/history/open-app-row';
import { retryAndTell } from '@/kernel/creation/jobs/retry-and-tell';
import type { CreationWork } from '@/kernel/creation/works/creation-work';

/** A tap on a work: what went wrong runs again, an app opens, and of anything else the sheet shows. */
export function usePressWork(openSheet: (work: CreationWork) => void) {
  const [retrying, setRetrying] = useState<readonly string[]>([]);

  async function retry(id: string): Promise<void> {
    setRetrying((ids) => [...ids, id]);
    await retryAndTell(id, 'retryInPlaceToast');
    setRetrying((ids) => ids.filter((other) => other !== id));
  }

  return {
    /** The works that are being sent back to work. */
    retrying,
    press(work: CreationWork): void {
      if (!isJobLost(work)) {
        if (!handleHistoryAppRowOpen(work, '/today')) openSheet(work);
      } else if (!retrying.includes(work.id)) {
        void retry(work.id);
      }
    },
  };
}
