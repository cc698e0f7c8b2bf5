import type { RunningTurn, ThreadsBook } from '@/kernel/assistant/chat/turn-runner';
import type { AssistantPersistence } from '@/kernel/assistant/kit/providers/runtime';
import { emptyAssistantExtras, keepExtras, mapThreads } from '@/kernel/assistant/lines/keep-extras';
import type { AssistantExtras, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { mergeById } from '@/kernel/workspace/merge-by-id';

interface KitThreads {
  threads: AssistantExtras;
  /** False until the host was asked for what it keeps, whatever came of that. */
  ready: boolean;
}

export interface KitThreadStore extends ThreadsBook, Source<KitThreads> {
  open(): void;
  /** Shows and keeps nothing from then on. */
  close(): void;
}

type ThreadsChange = (threads: AssistantExtras) => AssistantExtras;

/** The threads of one workbench, kept by its host. */
export function createThreadStore(persistence: () => AssistantPersistence): KitThreadStore {
  const shown = createCell<KitThreads>({ threads: emptyAssistantExtras(), ready: false });
  const running = new Map<RunningTurn, ThreadsChange>();
  let kept = emptyAssistantExtras();
  let isOpen = false;
  let isRead = false;

  function show(ready = shown.get().ready): void {
    const changes = [...running.values()];
    shown.set({ threads: changes.reduce((threads, change) => change(threads), kept), ready });
  }

  const read = createSingleFlight(async () => {
    try {
      const stored = keepExtras(await persistence().load());
      if (!isOpen) return;
      const made = kept;
      kept = mapThreads((thread) => mergeById(stored[thread], made[thread]));
      isRead = true;
    } catch {
      // The host could not read them. Asked again before anything is written.
    }
    if (isOpen) show(true);
  });

  async function save(): Promise<void> {
    if (!isRead) await read();
    // Over what could not be read nothing is written.
    if (!isRead || !isOpen) return;
    try {
      await persistence().save(kept);
    } catch {
      // The host's matter. The next change brings all of it again.
    }
  }

  function changeThread(
    thread: AssistantThreadId,
    change: Parameters<ThreadsBook['changeThread']>[1],
  ): void {
    if (!isOpen) return;
    kept = inThread(thread, change)(kept);
    show();
    void save();
  }

  return {
    get: shown.get,
    subscribe: shown.subscribe,
    open() {
      isOpen = true;
      void read();
    },
    close() {
      isOpen = false;
      running.clear();
    },
    linesOf: (thread) => shown.get().threads[thread],
    changeThread,
    beginTurn(thread) {
      const turn: RunningTurn = {
        show(change) {
          if (!running.has(turn)) return;
          running.set(turn, inThread(thread, change));
          show();
        },
        end(change) {
          if (running.delete(turn)) changeThread(thread, change);
        },
      };
      running.set(turn, (threads) => threads);
      return turn;
    },
  };
}

function inThread(
  thread: AssistantThreadId,
  change: Parameters<ThreadsBook['changeThread']>[1],
): ThreadsChange {
  return (threads) => ({ ...threads, [thread]: change(threads[thread]) });
}
