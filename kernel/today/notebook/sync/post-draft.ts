import { inOneTab } from '@/kernel/platform/one-tab';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { asLanded, type ListRow, type ServerListRow, type SyncedListOptions } from './list-parts';
import type { PostedDrafts } from './posted-drafts';
import type { FreshRows, RowIds } from './row-ids';
import type { Telling } from './tell-changes';

export interface SyncParts<Row extends ListRow, ServerRow extends ServerListRow> {
  options: SyncedListOptions<Row, ServerRow>;
  ids: RowIds<Row>;
  fresh: FreshRows;
  posted: PostedDrafts<Row>;
  telling: Telling<Row>;
}

/** Hands a draft to the workspace. Resolves to the row as it is then; it is still a draft when that failed. */
export function createPosting<Row extends ListRow, ServerRow extends ServerListRow>({
  options,
  ids,
  fresh,
  posted,
  telling,
}: SyncParts<Row, ServerRow>) {
  async function post(draft: Row): Promise<Row> {
    const bucket = workspaceCacheBucket();
    const landing = await posted.landingOf(draft.id);
    if (landing !== undefined || !stillCurrentWorkspace(bucket)) {
      ids.end(draft.id, landing);
      return landing === undefined ? draft : { ...draft, id: landing };
    }
    await posted.note(draft);
    const answer = await options.post(draft);
    if (!stillCurrentWorkspace(bucket)) return draft;
    ids.end(draft.id, answer.ok ? answer.value.id : undefined);
    if (!answer.ok) return draft;
    await posted.noteLanded(draft.id, answer.value.id);
    return settle(draft, answer.value);
  }

  async function settle(draft: Row, row: ServerRow): Promise<Row> {
    const { id } = row;
    fresh.touch(draft.id, id);
    const isGone = await posted.isGone(draft.id);
    const isRemoved = () => isGone || ids.isRemoved(draft.id);
    let now = null as Row | null;
    await options.rows.change((list) => {
      const held = list.find((one) => one.id === draft.id);
      // A read may have added the same row while it was being posted. The draft wins, since it has the user's latest
      // changes.
      const other = list.find((one) => one.id === id);
      if (held) now = asLanded(held, row);
      else if (other) now = other;
      else if (!isRemoved()) {
        // Another tab has overwritten the list and lost the draft, so it is added again.
        now = asLanded(draft, row);
        return [now, ...list];
      }
      if (!held) return null;
      return list.flatMap((one) => (one === held ? (now as Row) : one === other ? [] : one));
    });
    if (!now) {
      if (isRemoved()) await telling.tell(id, ['gone']);
      return draft;
    }
    options.onLanded?.(draft.id, id);
    telling.tellSince(now, draft);
    return now;
  }

  return async (draft: Row): Promise<Row> => {
    if (!ids.begin(draft.id)) return draft;
    // Each tab sees the draft, and may want to send it.
    return inOneTab(`today.${draft.id}`, () => post(draft));
  };
}
