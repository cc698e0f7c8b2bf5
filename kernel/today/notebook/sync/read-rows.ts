/*
 * Fetches the workspace's page and joins it with the device's rows in one synchronous update of
 * the list. Within that update, posted drafts are matched with rows on the page, and fetched rows
 * that have unsent changes here go through `withUnsent` before the join. Landings are noted in
 * `ids` during the update, while `onLanded` and the messages to the workspace follow after it.
 * Reads share one flight per workspace, and `touched` gathers the ids that change while the
 * request runs.
 */
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import {
  asLanded,
  type JoinedRows,
  type ListRow,
  type ServerListRow,
  withUnsent,
} from './list-parts';
import type { SyncParts } from './post-draft';
import { type FoundDrafts, findPosted } from './posted-drafts';

/**
 * Reads the workspace's rows into the device's list, and returns them. Null for a guest, and when the read failed. With
 * `afresh`, a read that is already running is not good enough.
 */
export function createReading<Row extends ListRow, ServerRow extends ServerListRow>({
  options,
  ids,
  fresh,
  posted,
  telling,
}: SyncParts<Row, ServerRow>) {
  const { rows, onLanded } = options;

  const readIn = createKeyedSingleFlight((bucket: WorkspaceBucket) =>
    fresh.during(async (touched) => {
      const readAt = Date.now();
      const page = await options.read();
      // Somebody else may have signed in during the request, and these rows must not get into
      // their list.
      if (!page.ok || !stillCurrentWorkspace(bucket)) return null;
      // The update below cannot wait for anything, so both have to be loaded before it starts.
      const [unsent, sent] = await Promise.all([telling.marks(), posted.load()]);
      let found = null as FoundDrafts<Row, ServerRow> | null;
      let joined = null as JoinedRows<Row> | null;
      await rows.change((device) => {
        const { landed, surplus } = findPosted(sent, page.value.rows, device);
        const own = device.map((row) => {
          const there = landed.get(row.id)?.row;
          return there ? asLanded(row, there) : row;
        });
        const ours = new Set([...surplus, ...[...landed.values()].map(({ row }) => row.id)]);
        const halfOurs = new Set<string>();
        const there = page.value.rows.map((row) => {
          const changes = unsent[row.id];
          const held = changes && device.find(({ id }) => id === row.id);
          if (!held) return row;
          halfOurs.add(row.id);
          return withUnsent(row, held, changes);
        });
        // With unsent changes to w1 and w2, and only w1 on the page and the device, w1 is merged
        // above and is not ours here, but w2 is. A row touched during the read is ours even if it
        // was merged.
        const isOurs = (id: string) =>
          (id in unsent && !halfOurs.has(id)) || touched.has(id) || ours.has(id);
        found = { landed, surplus };
        joined = options.join(own, { ...page.value, rows: there }, isOurs);
        // Noted before the list changes, so that nobody sends the draft again.
        for (const [draftId, { row }] of landed) noteLanding(draftId, row.id);
        for (const [draftId, id] of joined.landed) noteLanding(draftId, id);
        return isSameList(joined.rows, device) ? null : joined.rows;
      });
      if (found && joined) follow(found, joined);
      void posted.forget(readAt);
      return stillCurrentWorkspace(bucket) ? page.value : null;
    }),
  );

  function noteLanding(draftId: string, id: string): void {
    // `begin` is false for a draft that is being sent or was sent already. Its landing is then
    // left as the sender notes it.
    if (ids.begin(draftId)) ids.end(draftId, id);
  }

  function follow({ landed, surplus }: FoundDrafts<Row, ServerRow>, joined: JoinedRows<Row>): void {
    ids.noteTwins(joined.twins);
    for (const id of surplus) void telling.tell(id, ['gone']);
    const told = (id: string, was?: Row) => {
      const row = joined.rows.find((one) => one.id === id);
      if (row) telling.tellSince(row, was ?? row);
    };
    for (const [draftId, { row, told: was }] of landed) {
      onLanded?.(draftId, row.id);
      told(row.id, was);
    }
    for (const [draftId, id] of joined.landed) {
      onLanded?.(draftId, id);
      told(id);
    }
  }

  return async (afresh = false) =>
    (await isSignedInSettled()) ? readIn(workspaceCacheBucket(), afresh) : null;
}

/**
 * Compares the row objects themselves, so a row that was rebuilt with equal fields counts as a
 * change.
 */
function isSameList<Row>(one: readonly Row[], other: readonly Row[]): boolean {
  return one.length === other.length && one.every((row, at) => row === other[at]);
}
