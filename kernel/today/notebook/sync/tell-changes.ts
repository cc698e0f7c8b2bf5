import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { textsNow } from '@/kernel/i18n/texts';
import { type Failure, isRetryableStatus, type Result } from '@/kernel/net/result';
import { isSignedIn } from '@/kernel/session/session-settle';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import {
  type Change,
  type ListRow,
  type ServerListRow,
  type SyncedListOptions,
  withUnsent,
} from './list-parts';
import type { FreshRows, RowIds } from './row-ids';
import { createUnsentPart, type Mark } from './unsent-record';

interface TellingOptions<Row extends ListRow, ServerRow extends ServerListRow> {
  options: SyncedListOptions<Row, ServerRow>;
  ids: RowIds;
  fresh: FreshRows;
  /** Reads the workspace and updates the device. Null when the read failed. */
  readNow(): Promise<WorkspacePage<ServerRow> | null>;
  /** Something waits to be sent again. */
  onWaiting(): void;
}

/** "refused": the workspace has said no, and will again. */
type Outcome = 'taken' | 'refused' | 'waiting';

/** The workspace would take the beginning of a long text for all of it. */
const TEXT_NOT_READ: Result<never> = {
  ok: false,
  failure: { reason: 'refused', status: 400, error: 'the text was not read' },
};

/** Sends changes of rows that the workspace has already. A change stays marked on the device until it was accepted. */
export function createTelling<Row extends ListRow, ServerRow extends ServerListRow>({
  options: list,
  ids,
  fresh,
  readNow,
  onWaiting,
}: TellingOptions<Row, ServerRow>) {
  const unsent = createUnsentPart(list.name, 'changes');
  const find = async (id: string) => (await list.rows.load()).find((row) => row.id === id);

  const mark = (id: string, next: (marks: readonly Mark[]) => readonly Mark[]) =>
    unsent.change(({ [id]: held = [], ...others }) => {
      const marks = next(held);
      return marks.some((one) => one !== 'refused') ? { ...others, [id]: marks } : others;
    });

  const send = createKeyedSingleFlight(async (id: string): Promise<Outcome> => {
    const bucket = workspaceCacheBucket();
    const isMine = () => isSignedIn() && stillCurrentWorkspace(bucket);
    const marks = (await unsent.load())[id] ?? [];
    let outcome: Outcome = 'taken';
    for (const changes of callsFor(marks)) {
      const isReworded = changes.some(isWord);
      // Title, text and kind are sent together. Another device may have changed one of them, so the latest are read
      // first.
      const page = isReworded ? await readNow() : null;
      const row = await find(id);
      if (!isMine() || (isReworded && !page)) return 'waiting';
      let again: readonly Mark[] = [];
      if (row || changes.includes('gone')) {
        const there = page?.rows.find((one) => one.id === id);
        const isBeyondPage = page !== null && !page.complete && !there;
        const result =
          isBeyondPage && row?.isCut && !changes.includes('body')
            ? TEXT_NOT_READ
            : await call(id, changes, row, there);
        if (!isMine()) return 'waiting';
        // A read that began before this is out of date for this row.
        fresh.touch(id);
        if (!result.ok && !isFinal(result.failure)) return 'waiting';
        if (!result.ok) outcome = 'refused';
        if (!result.ok && isReworded) {
          if (result.failure.status === 404 && !there) return revive(id);
          if (!marks.includes('refused')) await keepRefused(id);
          continue;
        }
        const now = await find(id);
        // Changed again meanwhile: the next run sends that.
        again = row && now ? list.changesOf(now, row) : [];
      }
      await mark(id, (held) => held.filter((one) => !changes.includes(one) || again.includes(one)));
    }
    return outcome;
  });

  function call(
    id: string,
    changes: readonly Mark[],
    row: Row | undefined,
    there: ServerRow | undefined,
  ): Promise<Result<unknown>> {
    if (!row || changes.includes('gone')) return list.remove(id);
    if (list.tick && changes.includes('tick')) return list.tick(row);
    const { title, body: text, kind } = row;
    return list.reword(withUnsent(there ?? { id, title, text, kind }, row, changes));
  }

  /** Deleted on another device, and written on here: it goes out as a new one. */
  async function revive(id: string): Promise<Outcome> {
    const draftId = list.newDraftId();
    fresh.touch(draftId);
    // Noted before the list changes: screens still know the row by its old id.
    ids.adopt(id, draftId);
    const stored = await list.rows.change((held) =>
      held.some((row) => row.id === id)
        ? held.map((row) => (row.id === id ? { ...row, id: draftId, isCut: undefined } : row))
        : null,
    );
    if (!stored) return 'waiting';
    list.onLanded?.(id, draftId);
    await mark(id, () => []);
    onWaiting();
    return 'waiting';
  }

  /** The words stay here as they were typed. The user hears of it once. */
  function keepRefused(id: string) {
    showToast(textsNow().today.toastWroteDevice, { type: 'warning' });
    return mark(id, (held) => [...held, 'refused']);
  }

  /** Marks the changes of a row, and sends them. True once the workspace has taken them. */
  async function tell(id: string, changes: readonly Change[]): Promise<boolean> {
    if (changes.length === 0) return true;
    const marked = await mark(id, (held) => {
      // For a deleted row, no other change matters.
      if (changes.includes('gone') || held.includes('gone')) return ['gone'];
      // The words are different now, so the workspace may accept them.
      const left = changes.some(isWord) ? held.filter((one) => one !== 'refused') : held;
      return [...new Set([...left, ...changes])];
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
      void tell(now.id, list.changesOf(now, list.told(told)));
    },
  };
}

export type Telling<Row extends ListRow> = ReturnType<typeof createTelling<Row, ServerListRow>>;

/** The words go out together, in one call. */
function callsFor(marks: readonly Mark[]): readonly (readonly Mark[])[] {
  const calls = [marks.filter(isWord), marks.filter((one) => one === 'tick' || one === 'gone')];
  return calls.filter((changes) => changes.length > 0);
}

function isWord(mark: Mark): boolean {
  return mark === 'title' || mark === 'body' || mark === 'kind';
}

function isFinal({ status }: Failure): boolean {
  return status !== 0 && status !== 401 && !isRetryableStatus(status);
}
