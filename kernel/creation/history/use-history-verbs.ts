/*
 * Runs publishing or retrying for a row and exposes that row's id as `actingId` while the work
 * goes on.
 */
import { useState } from 'react';
import { showJobSheet } from '@/kernel/creation/job-sheet/show-job-sheet';
import { retryAndTell } from '@/kernel/creation/jobs/retry-and-tell';
import { publishWithUndo } from '@/kernel/creation/publish/publish-with-undo';
import { publishableWork } from '@/kernel/creation/publish/publishable-work';
import { type CreateHistoryEntry, seedFromRow } from './rows';

/** What the button of a row does, one row at a time. */
export function useCreateHistoryVerbs() {
  const [actingId, setActingId] = useState<string | null>(null);

  async function act(row: CreateHistoryEntry, verb: () => Promise<void>): Promise<void> {
    // Presses on other rows are dropped too, not queued.
    if (actingId !== null) return;
    setActingId(row.id);
    // Clears the id after a failure as well; otherwise the check above would turn away later
    // presses.
    await verb().finally(() => setActingId(null));
  }

  return {
    actingId,
    // The second callback opens the job's sheet from the row's seed.
    publishRow: (row: CreateHistoryEntry) =>
      void act(row, () =>
        publishWithUndo(publishableWork(row, row.title), () => void showJobSheet(seedFromRow(row))),
      ),
    retryRow: (row: CreateHistoryEntry) => void act(row, () => retryAndTell(row.id)),
  };
}
