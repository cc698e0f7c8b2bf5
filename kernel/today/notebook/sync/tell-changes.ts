import { type Failure, isRetryableStatus } from '@/kernel/net/result';
import { isSignedIn } from '@/kernel/session/session-settle';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { Change, ListRow, ServerListRow, SyncedListOptions } from './list-parts';
import type { FreshRows, RowIds } from './row-ids';
import { createUnsentPart } from './unsent-record';

interface TellingOptions<Row extends ListRow, ServerRow extends ServerListRow> {
  options: SyncedListOptions<Row, ServerRow>;
  ids: RowIds;
  fresh: FreshRows;
  /** Something waits to be sent again. */
  onWaiting(): void;
}

/** "refused": the workspace has said no, and will again. */
type Outcome = 'taken' | 'refused' | 'waiting';

/** Tells the workspace what became of rows that it knows. What it has not heard stays marked on the device. */
export function createTelling<Row extends ListRow, ServerRow extends ServerListRow>({
  options: list,
  ids,
  fresh,
  onWaiting,
}: TellingOptions<Row, ServerRow>) {
  const unsent = createUnsentPart(list.name, 'changes');
  const find = async (id: string) => ids.find(await list.rows.load(), id);

  const mark = (id: string, next: (changes: readonly Change[]) => readonly Change[]) =>
    unsent.change(({ [id]: held = [], ...others }) => {
      const changes = next(held);
      return changes.length > 0 ? { ...others, [id]: changes } : others;
    });

  const send = createKeyedSingleFlight(async (id: string): Promise<Outcome> => {
    const bucket = workspaceCacheBucket();
    const isMine = () => isSignedIn() && stillCurrentWorkspace(bucket);
    let outcome: Outcome = 'taken';
    for (const change of (await unsent.load())[id] ?? []) {
      const row = await find(id);
      if (!isMine()) return 'waiting';
      if (row || change === 'gone') {
        const result = await (change === 'gone' ? list.remove(id) : list.send(row as Row, change));
        if (!isMine()) return 'waiting';
        // An older read of the row does not count.
        fresh.touch(id);
        if (!result.ok && !isFinal(result.failure)) return 'waiting';
        if (!result.ok) outcome = 'refused';
        const now = await find(id);
        // Changed again meanwhile: the next run sends that.
        if (row && now && change !== 'gone' && list.changesOf(now, row).includes(change)) continue;
      }
      await mark(id, (held) => held.filter((one) => one !== change));
    }
    return outcome;
  });

  /** Marks the change, and sends it. True once the workspace has taken it. */
  async function tell(id: string, change: Change): Promise<boolean> {
    const marked = await mark(id, (held) => {
      // What is gone has no other news.
      if (change === 'gone' || held.includes('gone')) return ['gone'];
      return held.includes(change) ? held : [...held, change];
    });
    if (!marked) return false;
    // A run that is under way may have begun before this change.
    const outcome = await send(id, true);
    if (outcome === 'waiting') onWaiting();
    return outcome === 'taken';
  }

  return {
    marks: unsent.load,
    send,
    tell,

    /** The difference between a row and what the workspace was told of it. */
    tellSince(now: Row, told: Row): void {
      for (const change of list.changesOf(now, list.told(told))) void tell(now.id, change);
    },
  };
}

export type Telling<Row extends ListRow> = ReturnType<typeof createTelling<Row, ServerListRow>>;

function isFinal({ status }: Failure): boolean {
  return status !== 0 && status !== 401 && !isRetryableStatus(status);
}
