import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { inOneTab } from '@/kernel/platform/one-tab';
import { isSignedIn, isSignedInSettled } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import {
  isLocalWorkspaceDraftId,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { idsOf, type ListRow, type ServerListRow, type SyncedListOptions } from './list-parts';
import { createOwnChanges } from './own-changes';
import { createPosting } from './post-draft';
import { createPostedDrafts } from './posted-drafts';
import { createReading } from './read-rows';
import { createFreshRows, createRowIds } from './row-ids';
import { createTelling, type Outcome } from './tell-changes';

const RETRY_MS = 2000;
const REREAD_AFTER_MS = 30_000;

/**
 * A list that is stored on the device and in the account's workspace. Each change is shown and stored on the device at
 * once, and then sent. New rows are posted. Other changes are marked, and the mark is removed once the workspace has
 * accepted them.
 */
export function createSyncedList<Row extends ListRow, ServerRow extends ServerListRow>(
  options: SyncedListOptions<Row, ServerRow>,
) {
  const { name, rows } = options;
  const ids = createRowIds(rows);
  const fresh = createFreshRows();
  const posted = createPostedDrafts(name, options.parse);
  const readNow = (): Promise<WorkspacePage<ServerRow> | null> => read(true);
  const telling = createTelling({ options, fresh, readNow, onWaiting: flushSoon });
  const own = createOwnChanges({ options, ids, telling });
  const parts = { options, ids, fresh, posted, telling };
  const postDraft = createPosting(parts);
  const read = createReading(parts);
  const isKnownThere = (id: string) => !isLocalWorkspaceDraftId(id) && !options.isSample?.(id);
  let timer: ReturnType<typeof setTimeout> | undefined;

  function flushSoon(): void {
    clearTimeout(timer);
    timer = setTimeout(() => void flush(), RETRY_MS);
  }

  /** The rows as they are after a read; null when there was none. */
  async function hydrate(): Promise<readonly Row[] | null> {
    return (await read()) && rows.load();
  }

  async function sendAll(bucket: WorkspaceBucket): Promise<void> {
    const drafts = (await rows.load()).filter(({ id }) => isLocalWorkspaceDraftId(id));
    const isUnsure = drafts.length > 0 || (await posted.load()).some(({ id }) => !id);
    // An earlier post may have arrived although its answer got lost. The workspace is read first, to avoid duplicates.
    if (isUnsure && !(await hydrate())) return;
    const isMine = () => isSignedIn() && stillCurrentWorkspace(bucket);
    for (const { id } of drafts) {
      const draft = (await rows.load()).find((row) => row.id === id);
      if (draft && isMine()) await postDraft(draft);
    }
    for (const id of Object.keys(await telling.marks())) if (isMine()) await telling.send(id);
  }

  const flushIn = createKeyedSingleFlight((bucket: WorkspaceBucket) =>
    inOneTab(`today.${name}`, () => sendAll(bucket)),
  );

  /** Sends what the workspace has not heard yet. */
  async function flush(): Promise<void> {
    if (await isSignedInSettled()) await flushIn(await settledWorkspaceBucket());
  }

  async function refresh(): Promise<void> {
    await hydrate();
    await flush();
  }

  return {
    idOf: ids.idOf,
    hydrate,
    flush,

    bind: createOnce(() => {
      subscribeAccountChange(() => {
        clearTimeout(timer);
        void refresh();
      });
      subscribeOnlineReturn(() => void refresh());
      subscribeForegroundReturn((awayMs) => {
        if (awayMs >= REREAD_AFTER_MS) void refresh();
      });
      void refresh();
    }),

    async find(id: string): Promise<Row | null> {
      return ids.find(await rows.load(), id) ?? null;
    },

    /** Puts a draft where `place` says, or gives the row that says the same. Null when the device did not take it. */
    async add(
      draft: Row,
      place: (list: readonly Row[]) => { list: readonly Row[]; row: Row },
    ): Promise<Row | null> {
      const bucket = await settledWorkspaceBucket();
      fresh.touch(draft.id);
      let added: Row = draft;
      const stored = await rows.change((list) => {
        const placed = place(list);
        added = placed.row;
        return placed.list;
      });
      // A full list may have had no place for it.
      if (!stored?.includes(added)) return null;
      if (added.id === draft.id) own.note({ after: added });
      if (added.id !== draft.id || !isSignedIn() || !stillCurrentWorkspace(bucket)) return added;
      const row = await postDraft(added);
      if (isLocalWorkspaceDraftId(row.id)) flushSoon();
      return row;
    },

    /**
     * Changes a row. `sent` tells what the workspace said to it. When `update` gives a sample the id of a draft, it
     * becomes the user's own row. Null when there is no such row.
     */
    async change(
      id: string,
      update: (row: Row) => Row,
      { toFront = false } = {},
    ): Promise<{ row: Row; sent: Promise<Outcome> } | null> {
      let before = undefined as Row | undefined;
      let after = undefined as Row | undefined;
      const stored = await rows.change((list) => {
        before = ids.find(list, id);
        if (!before) return null;
        const next = update(before);
        after = next.id === before.id ? next : { ...next, formerIds: idsOf(before) };
        fresh.touch(before.id);
        if (toFront) return [after, ...list.filter((row) => row !== before)];
        return list.map((row) => (row === before ? (after as Row) : row));
      });
      if (!stored || !before || !after) return null;
      const row: Row = after;
      own.note({ before, after });
      if (!isSignedIn()) return { row, sent: Promise.resolve('taken') };
      if (isLocalWorkspaceDraftId(row.id)) {
        flushSoon();
        return { row, sent: Promise.resolve('waiting') };
      }
      const changes = isKnownThere(row.id) ? options.changesOf(row, before) : [];
      return { row, sent: telling.tell(row.id, changes) };
    },

    /** The rows that were there. */
    async remove(gone: readonly string[]): Promise<readonly Row[]> {
      let removed: readonly Row[] = [];
      const stored = await rows.change((list) => {
        removed = gone.flatMap((id) => ids.find(list, id) ?? []);
        fresh.touch(...removed.map(({ id }) => id));
        return removed.length > 0 ? list.filter((row) => !removed.includes(row)) : null;
      });
      if (!stored) return [];
      for (const before of removed) {
        ids.noteRemoved(before.id);
        own.note({ before });
      }
      if (!isSignedIn()) return removed;
      // Rows with the same words were hidden as duplicates. They are deleted too, or they would appear now.
      const goes = removed.flatMap(({ id }) => ids.withTwins(id)).filter(isKnownThere);
      for (const id of goes) void telling.tell(id, ['gone']);
      await posted.noteGone(removed.map(({ id }) => id));
      // A removed draft may have reached the workspace all the same. Then it has to be deleted there.
      if (removed.some(({ id }) => isLocalWorkspaceDraftId(id))) flushSoon();
      return removed;
    },
  };
}
