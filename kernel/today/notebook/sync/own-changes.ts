import { msSince } from '@/kernel/signals/elapsed';
import { createOnce } from '@/kernel/signals/single-flight';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import {
  isLocalWorkspaceDraftId,
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { contentKey } from './content-key';
import type { ListRow, ServerListRow, SyncedListOptions } from './list-parts';
import type { RowIds } from './row-ids';
import type { Telling } from './tell-changes';

/** What the user did to one row: without `before` it is new, without `after` it is gone. */
interface OwnChange<Row> {
  before?: Row;
  after?: Row;
}

interface OwnChangesOptions<Row extends ListRow, ServerRow extends ServerListRow> {
  options: SyncedListOptions<Row, ServerRow>;
  ids: RowIds<Row>;
  telling: Telling<Row>;
}

/** For this long, another tab may overwrite the list because it doesn't know about a change yet. */
const UNHEARD_MS = 1000;

/** Repeats the user's last changes if another tab has overwritten them. The other tab's own changes stay. */
export function createOwnChanges<Row extends ListRow, ServerRow extends ServerListRow>({
  options: { name, rows, parse, changesOf },
  ids,
  telling,
}: OwnChangesOptions<Row, ServerRow>) {
  let recent: { change: OwnChange<Row>; at: number; bucket: WorkspaceBucket }[] = [];
  const isRecent = ({ at, bucket }: (typeof recent)[number]) =>
    msSince(at) < UNHEARD_MS && stillCurrentWorkspace(bucket);
  const follow = createOnce(() =>
    subscribeKvChange(`orvanta.today.${name}.`, () => void restore()),
  );
  const isSame = (one: Row, other: Row) =>
    JSON.stringify(parse(one)) === JSON.stringify(parse(other));

  function redo(list: readonly Row[], { before, after }: OwnChange<Row>): readonly Row[] {
    if (!before && after) {
      const isThere = ids.find(list, after.id) ?? list.find((row) => isAlike(row, after));
      return isThere ? list : [after, ...list];
    }
    const held = before && ids.find(list, before.id);
    if (!held || !isSame(held, before)) return list;
    return list.flatMap((row) => (row !== held ? row : (after ?? [])));
  }

  async function restore(): Promise<void> {
    recent = recent.filter(isRecent);
    if (recent.length === 0) return;
    const lost: OwnChange<Row>[] = [];
    await rows.change((list) => {
      let whole = list;
      for (const { change } of recent) {
        const next = redo(whole, change);
        if (next !== whole) lost.push(change);
        whole = next;
      }
      return whole === list ? null : whole;
    });
    for (const { before, after } of lost) {
      if (!before || !after || isLocalWorkspaceDraftId(after.id)) continue;
      // The other tab may have sent its old version to the workspace, so the change is sent again.
      void telling.tell(after.id, changesOf(after, before));
    }
  }

  return {
    note(change: OwnChange<Row>): void {
      follow();
      const now = { change, at: Date.now(), bucket: workspaceCacheBucket() };
      recent = [...recent.filter(isRecent), now];
    },
  };
}

function isAlike(one: ListRow, other: ListRow): boolean {
  return (
    contentKey(one) === contentKey(other) &&
    String(one.assetRefs ?? '') === String(other.assetRefs ?? '')
  );
}
