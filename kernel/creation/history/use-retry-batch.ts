import { useEffect, useRef, useState } from 'react';
import { retryCreateJobDetail } from '@/kernel/creation/jobs/job-actions';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { retryBatchToast } from './batch-tally';

interface Progress {
  total: number;
  done: number;
}

/**
 * Runs many jobs again, one after the other. It goes on when the user leaves the history, but then shows no message.
 */
export function useCreateRetryBatch() {
  const [progress, setProgress] = useState<Progress | null>(null);
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  async function run(ids: readonly string[]): Promise<void> {
    if (progress || ids.length === 0) return;
    const bucket = workspaceCacheBucket();
    const tally = { total: ids.length, ok: 0, unchanged: 0 };
    for (const [done, id] of ids.entries()) {
      setProgress({ total: ids.length, done });
      const { outcome } = await retryCreateJobDetail(id);
      // Another account is signed in now. These jobs don't belong to it.
      if (!stillCurrentWorkspace(bucket)) return setProgress(null);
      if (outcome === 'requeued') tally.ok += 1;
      if (outcome === 'unchanged') tally.unchanged += 1;
    }
    setProgress(null);
    if (!isThere.current) return;
    showToast(retryBatchToast(textsNow(CREATION_TEXTS).retryBatch, tally));
  }

  return { progress, run };
}
