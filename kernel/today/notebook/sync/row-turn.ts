import { type Failure, isRetryableStatus, type Result } from '@/kernel/net/result';
import { isSignedIn } from '@/kernel/session/session-settle';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { RowStore } from './synced-options';
import type { SyncedRow } from './synced-row';

/** What came of sending a row. "refused": the workspace has said no, and will again. */
export type Outcome = 'taken' | 'refused' | 'waiting';

export type Turn<Row extends SyncedRow> = ReturnType<typeof createTurn<Row>>;

/** For as long as a row is sent. What came of it is noted even if the sign-in has expired meanwhile. */
export function createTurn<Row extends SyncedRow>(id: string, rows: RowStore<Row>) {
  const bucket = workspaceCacheBucket();
  const changeAll = (update: (held: readonly Row[]) => readonly Row[] | null) =>
    rows.change(update, { bucket });
  return {
    id,
    /** False once somebody else is signed in. */
    isMine: () => isSignedIn() && stillCurrentWorkspace(bucket),
    changeAll,
    /** Changes the row, as long as it is there. It may become several, or none. */
    change: (update: (row: Row) => readonly Row[]) =>
      changeAll((held) => {
        const row = held.find((one) => one.id === id);
        return row ? held.flatMap((one) => (one === row ? update(row) : one)) : null;
      }),
  };
}

export function outcomeOf(answer: Result<unknown>): Outcome {
  if (answer.ok) return 'taken';
  return isFinal(answer.failure) ? 'refused' : 'waiting';
}

export function isFinal({ status }: Failure): boolean {
  return status !== 0 && status !== 401 && !isRetryableStatus(status);
}
