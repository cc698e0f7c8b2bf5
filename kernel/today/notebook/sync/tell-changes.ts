import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { textsNow } from '@/kernel/i18n/texts';
import { type Failure, isRetryableStatus } from '@/kernel/net/result';
import { isSignedIn } from '@/kernel/session/session-settle';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import {
  type Change,
  idsOf,
  type ListRow,
  type ServerListRow,
  type SyncedListOptions,
  withUnsent,
} from './list-parts';
import type { FreshRows } from './row-ids';
import { createUnsentPart, type Mark } from './unsent-record';

interface TellingOptions<Row extends ListRow, ServerRow extends ServerListRow> {
  options: SyncedListOptions<Row, ServerRow>;
  fresh: FreshRows;
  /** Reads the workspace and updates the device. Null when the read failed. */
  readNow(): Promise<WorkspacePage<ServerRow> | null>;
  /** Something waits to be sent again. */
  onWaiting(): void;
}

/** "refused": the workspace has said no, and will again. */
export type Outcome = 'taken' | 'refused' | 'waiting';

/** What is sent of one row in one go. */
interface Turn {
  id: string;
  marks: readonly Mark[];
  /** False once somebody else is signed in. */
  isMine(): boolean;
}

/** Sends changes of rows that the workspace has already. A change stays marked on the device until it was accepted. */
export function createTelling<Row extends ListRow, ServerRow extends ServerListRow>({
  options: list,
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
    const turn = { id, marks: (await unsent.load())[id] ?? [], isMine };
    const words = await sendWords(turn);
    return words === 'waiting' ? words : ((await sendState(turn)) ?? words);
  });

  /** Title, text and kind are sent together. Another device may have changed one of them, so they are read first. */
  async function sendWords({ id, marks, isMine }: Turn): Promise<Outcome> {
    const changes = marks.filter(isWord);
    if (changes.length === 0) return 'taken';
    const page = await readNow();
    const row = await find(id);
    if (!page || !isMine()) return 'waiting';
    if (!row) return noteTaken(id, changes);
    const there = page.rows.find((one) => one.id === id);
    const isUnread = !there && !page.complete;
    // The workspace would take the beginning of a long text for all of it.
    if (isUnread && row.isCut && !changes.includes('body')) return keepRefused(id, marks);
    const { title, body: text, kind } = row;
    const result = await list.reword(withUnsent(there ?? { id, title, text, kind }, row, changes));
    if (!isMine()) return 'waiting';
    // A read that began before this is out of date for this row.
    fresh.touch(id);
    if (result.ok) return noteTaken(id, changes, row);
    if (!isFinal(result.failure)) return 'waiting';
    return result.failure.status === 404 && !there ? revive(id) : keepRefused(id, marks);
  }

  /** Whether it is done, or gone. Null when there is nothing to tell. */
  async function sendState({ id, marks, isMine }: Turn): Promise<Outcome | null> {
    const changes = marks.filter((one) => one === 'tick' || one === 'gone');
    if (changes.length === 0) return null;
    const row = await find(id);
    if (!isMine()) return 'waiting';
    const result = await (changes.includes('gone') ? list.remove(id) : row && list.tick?.(row));
    if (!isMine()) return 'waiting';
    fresh.touch(id);
    const failure = result?.ok === false ? result.failure : null;
    if (failure && !isFinal(failure)) return 'waiting';
    await noteTaken(id, changes, row);
    return failure ? 'refused' : 'taken';
  }

  /** Takes the marks away, but for what was changed again since `told` went out: the next run sends that. */
  async function noteTaken(id: string, changes: readonly Mark[], told?: Row): Promise<Outcome> {
    const now = told && (await find(id));
    const again: readonly Mark[] = now ? list.changesOf(now, told) : [];
    await mark(id, (held) => held.filter((one) => !changes.includes(one) || again.includes(one)));
    return 'taken';
  }

  /** Deleted on another device, and written on here: it goes out as a new one. */
  async function revive(id: string): Promise<Outcome> {
    const draftId = list.newDraftId();
    fresh.touch(draftId);
    const stored = await list.rows.change((held) =>
      held.some((row) => row.id === id)
        ? held.map((row) =>
            row.id === id ? { ...row, id: draftId, formerIds: idsOf(row), isCut: undefined } : row,
          )
        : null,
    );
    if (!stored) return 'waiting';
    list.onLanded?.(id, draftId);
    await mark(id, () => []);
    onWaiting();
    return 'waiting';
  }

  /** The words stay here as they were typed. The user hears of it once. */
  async function keepRefused(id: string, marks: readonly Mark[]): Promise<Outcome> {
    if (marks.includes('refused')) return 'refused';
    showToast(textsNow().today.toastWroteDevice, { type: 'warning' });
    await mark(id, (held) => [...held, 'refused']);
    return 'refused';
  }

  /** Marks the changes of a row, and sends them. */
  async function tell(id: string, changes: readonly Change[]): Promise<Outcome> {
    if (changes.length === 0) return 'taken';
    const marked = await mark(id, (held) => {
      // For a deleted row, no other change matters.
      if (changes.includes('gone') || held.includes('gone')) return ['gone'];
      // The words are different now, so the workspace may accept them.
      const left = changes.some(isWord) ? held.filter((one) => one !== 'refused') : held;
      return [...new Set([...left, ...changes])];
    });
    if (!marked) return 'waiting';
    // A run that is under way may have begun before this change.
    const outcome = await send(id, true);
    if (outcome === 'waiting') onWaiting();
    return outcome;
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

function isWord(mark: Mark): boolean {
  return mark === 'title' || mark === 'body' || mark === 'kind';
}

function isFinal({ status }: Failure): boolean {
  return status !== 0 && status !== 401 && !isRetryableStatus(status);
}
