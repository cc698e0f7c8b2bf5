import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { isSignedIn, isSignedInSettled } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { msSince } from '@/kernel/signals/elapsed';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import {
  isLocalWorkspaceDraftId,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { joinRead } from './join-read';
import type { Outcome } from './row-turn';
import { createSending } from './send-row';
import type { ServerListRow, SyncedListOptions } from './synced-options';
import {
  findRow,
  findShown,
  idsOf,
  type SyncedRow,
  type Words,
  waysToSend,
  wordsOf,
} from './synced-row';

const WORDS = ['title', 'body', 'kind'] as const;
const RETRY_MS = 2000;
const REREAD_AFTER_MS = 30_000;

/**
 * A list that is stored on the device and in the account's workspace. Each change is shown and stored on the device at
 * once, and then sent. The rows themselves know what the workspace has heard of them.
 */
export function createSyncedList<Row extends SyncedRow, ServerRow extends ServerListRow>(
  list: SyncedListOptions<Row, ServerRow>,
) {
  const { rows } = list;
  const { send, sendNow } = createSending({
    ...{ list, isReadSince, onWaiting: flushSoon },
    read: () => read(true),
  });
  const isKnownThere = ({ id }: Row) => !isLocalWorkspaceDraftId(id) && !list.isSample?.(id);
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** The last read that succeeded: whose it was, and when it began. */
  let lastRead = { bucket: '', at: 0 };

  /** What somebody does is kept, even if their sign-in expires at that very moment. */
  const changeRows = (
    update: (held: readonly Row[]) => readonly Row[] | null,
    bucket = workspaceCacheBucket(),
  ) => rows.change(update, { bucket });

  function flushSoon(): void {
    clearTimeout(timer);
    timer = setTimeout(() => void flush(true), RETRY_MS);
  }

  const readIn = createKeyedSingleFlight(async (bucket: WorkspaceBucket) => {
    const before = await rows.load();
    const at = Date.now();
    const answer = await list.read();
    if (!answer.ok || !stillCurrentWorkspace(bucket)) return null;
    const page = answer.value;
    let landed: readonly (readonly [string, string])[] = [];
    await rows.change((now) => {
      const joined = joinRead(now, { before, page }, list);
      const drafts = now.filter(({ id }) => isLocalWorkspaceDraftId(id));
      landed = drafts.flatMap(({ id }) => {
        const row = findRow(joined, id);
        return row && row.id !== id ? [[id, row.id] as const] : [];
      });
      return joined === now ? null : joined;
    });
    for (const [draftId, id] of landed) list.onLanded?.(draftId, id);
    lastRead = { bucket, at };
    return stillCurrentWorkspace(bucket) ? page : null;
  });

  /** Null for a guest, and when the read failed. With `afresh`, one that is already running is not good enough. */
  async function read(afresh = false): Promise<WorkspacePage<ServerRow> | null> {
    return (await isSignedInSettled()) ? readIn(workspaceCacheBucket(), afresh) : null;
  }

  /** Whether the device knows what the workspace had at that time, or later. If not, it asks. */
  async function isReadSince(time: number): Promise<boolean> {
    const isKnown = stillCurrentWorkspace(lastRead.bucket) && msSince(lastRead.at) < msSince(time);
    return isKnown || (await read(true)) !== null;
  }

  const flushIn = createKeyedSingleFlight(async (bucket: WorkspaceBucket) => {
    const isDraft = ({ id }: Row) => isLocalWorkspaceDraftId(id);
    const drafts = (await rows.load()).filter(isDraft);
    // The workspace may have them already: an answer got lost, or another device has written the same.
    const isRead = drafts.length === 0 || (await read()) !== null;
    for (const row of await rows.load()) {
      const isReady = waysToSend(row).length > 0 && (isRead || !isDraft(row));
      if (isReady && stillCurrentWorkspace(bucket)) await send(row.id);
    }
    // Others may have changed or deleted since what went out again.
    if (isRead && drafts.some(({ sent }) => sent)) await read(true);
  });

  /**
   * Sends what the workspace has not heard yet. One that is already running may have passed a row by: with `afresh`,
   * another follows it.
   */
  async function flush(afresh = false): Promise<void> {
    if (await isSignedInSettled()) await flushIn(await settledWorkspaceBucket(), afresh);
  }

  async function refresh(): Promise<void> {
    await read();
    await flush(true);
  }

  return {
    flush,
    /** False for a guest, and when the workspace could not be read. */
    async read(): Promise<boolean> {
      if (!(await read())) return false;
      // The workspace can be reached, so what waits can be sent.
      const isWaiting = (row: Row) => waysToSend(row).length > 0 && !row.isRefused;
      if ((await rows.load()).some(isWaiting)) flushSoon();
      return true;
    },

    find: async (id: string) => findShown(await rows.load(), id) ?? null,
    /** What the row is called now. */
    idOf: (id: string) => findRow(rows.get() ?? [], id)?.id ?? id,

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

    /** Puts a draft where `place` says, or gives the row that says the same. Null when the device did not take it. */
    async add(
      draft: Row,
      place: (list: readonly Row[]) => { list: readonly Row[]; row: Row },
    ): Promise<Row | null> {
      const bucket = await settledWorkspaceBucket();
      let added: Row = draft;
      const stored = await changeRows((held) => {
        const placed = place(held.filter((row) => !row.gone));
        added = placed.row;
        return [...placed.list, ...held.filter((row) => row.gone)];
      }, bucket);
      // A full list may have had no place for it.
      if (!stored?.includes(added)) return null;
      if (added.id !== draft.id || !isSignedIn()) return added;
      if (!stillCurrentWorkspace(bucket) || (await send(draft.id)) !== 'taken') flushSoon();
      return findRow(await rows.load(), draft.id) ?? added;
    },

    /**
     * Changes a row. `sent` tells what the workspace said to it. When `update` gives a sample the id of a draft, it
     * becomes the user's own row. Null when there is no such row. `seen` is the row as the user began to change it: a
     * text that has come from elsewhere since was not read.
     */
    async change(
      id: string,
      update: (row: Row) => Row,
      { toFront = false, seen }: { toFront?: boolean; seen?: Words } = {},
    ): Promise<{ row: Row; sent: Promise<Outcome> } | null> {
      let changed = null as Row | null;
      await changeRows((held) => {
        const before = findShown(held, id);
        changed = before ? withTold(before, update(before), seen) : null;
        const after = changed;
        if (!after) return null;
        if (toFront) return [after, ...held.filter((row) => row !== before)];
        return held.map((row) => (row === before ? after : row));
      });
      if (!changed) return null;
      const row: Row = changed;
      if (!isSignedIn()) return { row, sent: Promise.resolve('taken') };
      const isWaiting = !list.isSample?.(row.id) && waysToSend(row).length > 0;
      return { row, sent: isWaiting ? sendNow(row.id) : Promise.resolve('taken') };
    },

    /** The rows that were there. */
    async remove(gone: readonly string[]): Promise<readonly Row[]> {
      let removed: readonly Row[] = [];
      let waiting: readonly Row[] = [];
      await changeRows((held) => {
        removed = gone.flatMap((id) => findShown(held, id) ?? []);
        // What says the same was not shown for that. Now it would appear.
        const goes = held.filter((row) =>
          removed.some((one) => one === row || list.isOne(one, row)),
        );
        // Of a draft that never went out, nobody else knows.
        waiting = goes.filter((row) => isKnownThere(row) || row.sent);
        return removed.length === 0
          ? null
          : held.flatMap((row) => {
              if (waiting.includes(row)) return { ...row, gone: 'here' };
              return goes.includes(row) ? [] : row;
            });
      });
      for (const { id } of waiting) void sendNow(id);
      return removed;
    },
  };

  /** Notes what the workspace has of a row that says something else now. */
  function withTold(before: Row, after: Row, seen: Words = before): Row {
    if (after.id !== before.id) return { ...after, formerIds: idsOf(before) };
    if (!isKnownThere(after)) return after;
    const { title, body } = after.body === before.body ? before : seen;
    const told = before.told ?? { ...wordsOf(before), title, body };
    const isReworded = WORDS.some((key) => after[key] !== before[key]);
    const isCut = after.body === before.body ? after.isCut : undefined;
    const next = { ...after, told, isCut, ...(isReworded && { isRefused: undefined }) };
    return waysToSend(next).length > 0 ? next : { ...next, told: undefined };
  }
}
