import { isRecord } from '@/kernel/net/values';
import { type Cell, createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { bucketOfUser } from '@/kernel/workspace/bucket';
import { waitingBeside } from '@/kernel/workspace/draft-rule';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { userIdOf } from './session-record';
import { sessionEndingFromExpiry } from './session-renewal';
import { subscribeAccountChange } from './session-store';

export interface DraftCell<T> extends Cell<T> {
  /** For the screen that opens: what has waited stands in the field if that is empty. `useDraft` does it. */
  resume(): Promise<void>;
}

interface WaitingDraft {
  /** The name of its cell. */
  of: string;
  draft: unknown;
}

/** What each account was writing when its sign-in expired, until it stands in its field again. */
const waitingDrafts = createKeptRecord<readonly WaitingDraft[]>({
  prefix: 'orvanta.drafts.waiting',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.filter(isWaitingDraft) : null),
});

/**
 * Holds what somebody is writing, even while its screen is closed. It stays when a guest signs in and goes when the
 * account signs out, but comes back if that session had only expired. Where something else has been written by then, it
 * waits as every draft does, under the cell's name: a cell without one drops it. A draft of another shape needs another
 * name, since an earlier release may have left some.
 */
export function createDraftCell<T>(blank: T, name?: string): DraftCell<T> {
  const cell = createCell(blank);
  const isBlank = () => JSON.stringify(cell.get()) === JSON.stringify(blank);
  let interrupted: { userId: string; value: T } | null = null;

  const follow = createOnce(() =>
    subscribeAccountChange((session, before) => {
      if (before.kind === 'guest') {
        const isBack = interrupted?.userId === userIdOf(session);
        if (interrupted && isBack && isBlank()) stand(interrupted.value);
        interrupted = null;
      } else {
        const { userId } = before;
        const isLeft = sessionEndingFromExpiry() && !isBlank();
        interrupted = isLeft ? { userId, value: cell.get() } : null;
        if (name && interrupted) letWait({ of: name, draft: interrupted.value }, userId);
        cell.reset();
      }
    }),
  );

  function stand(value: T): void {
    cell.set(value);
    if (name) waitNoMore({ of: name, draft: value });
  }

  return {
    ...cell,
    subscribe(listener) {
      // Its first word may come at the very moment when the account goes.
      follow();
      return cell.subscribe(listener);
    },
    set(value) {
      follow();
      cell.set(value);
    },
    async resume() {
      if (!name || !isBlank()) return;
      await waitingDrafts.load();
      // Read anew, since the account may have changed meanwhile.
      const next = waitingDrafts.get()?.find(({ of }) => of === name);
      if (next && isBlank()) {
        follow();
        stand(next.draft as T);
      }
    },
  };
}

function letWait(draft: WaitingDraft, userId: string): void {
  void waitingDrafts.change((others) => waitingBeside([], [draft, ...others], JSON.stringify), {
    bucket: bucketOfUser(userId),
    tellUser: false,
  });
}

function waitNoMore(draft: WaitingDraft): void {
  void waitingDrafts.change((others) => waitingBeside([draft], others, JSON.stringify), {
    tellUser: false,
  });
}

function isWaitingDraft(stored: unknown): stored is WaitingDraft {
  return isRecord(stored) && typeof stored.of === 'string' && stored.draft !== undefined;
}
