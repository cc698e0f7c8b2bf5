import { useState } from 'react';
import { retryCreateJobDetail } from '@/kernel/creation/jobs/job-actions';
import { CREATE_TODAY_TEXTS } from '@/kernel/i18n/modules/create-today/en';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { publishWithUndo } from './publish-with-undo';
import { publishableRow } from './redeem-rows';
import type { CreateHistoryEntry } from './rows';

type Reload = (force: boolean) => Promise<void>;

/** An answer may have been lost on its way while the job runs again. */
const LOOK_AGAIN_MS = 600;

/** What the button of a row does, one row at a time. */
export function useCreateHistoryVerbs(reload: Reload) {
  const [actingId, setActingId] = useState<string | null>(null);

  async function act(row: CreateHistoryEntry, verb: () => Promise<void>): Promise<void> {
    if (actingId !== null) return;
    setActingId(row.id);
    try {
      await verb();
    } finally {
      setActingId(null);
    }
  }

  return {
    actingId,
    publishRow: (row: CreateHistoryEntry) =>
      void act(row, () => publishWithUndo(publishableRow(row))),
    retryRow: (row: CreateHistoryEntry) => void act(row, () => retry(row.id, reload)),
  };
}

async function retry(id: string, reload: Reload): Promise<void> {
  const { outcome } = await retryCreateJobDetail(id);
  const { requeued, unchanged, retryLater } = textsNow(CREATE_TODAY_TEXTS).job;
  if (outcome === 'failed') {
    showToast(retryLater, { type: 'error' });
    setTimeout(() => void reload(true), LOOK_AGAIN_MS);
    return;
  }
  if (outcome === 'requeued') showToast(requeued, { type: 'success' });
  else showToast(unchanged);
  await reload(true);
}
