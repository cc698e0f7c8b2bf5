import type { LinesChange, LinesHolder } from '@/kernel/assistant/chat/turns';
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

export interface KitThreadStore extends LinesHolder, Source<KitThreads> {
  open(): void;
  /** Shows and keeps nothing from then on. */
  close(): void;
}

/** The threads of one workbench, kept by its host. */
export function createThreadStore(persistence: () => AssistantPersistence): KitThreadStore {
  const shown = createCell<KitThreads>({ threads: emptyAssistantExtras(), ready: false });
  let isOpen = false;
  let isRead = false;

  const read = createSingleFlight(async () => {
    let stored = emptyAssistantExtras();
    try {
      stored = keepExtras(await persistence().load());
      isRead = isOpen;
    } catch {
      // The host could not read them. Asked again before anything is written.
    }
    const made = shown.get().threads;
    const threads = mapThreads((thread) => mergeById(stored[thread], made[thread]));
    if (isOpen) shown.set({ threads, ready: true });
  });

  async function save(): Promise<void> {
    if (!isRead) await read();
    // If the stored threads can't be read, saving would overwrite them.
    if (!isRead || !isOpen) return;
    try {
      await persistence().save(shown.get().threads);
    } catch {
      // It is up to the host to deal with this. The next change saves everything again.
    }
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
    },
    linesOf: (thread) => shown.get().threads[thread],
    changeThread(thread: AssistantThreadId, change: LinesChange): void {
      if (!isOpen) return;
      const { threads, ready } = shown.get();
      shown.set({ threads: { ...threads, [thread]: change(threads[thread]) }, ready });
      void save();
    },
  };
}
