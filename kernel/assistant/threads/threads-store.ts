import type { LinesChange } from '@/kernel/assistant/chat/turns';
import {
  boundThread,
  emptyAssistantExtras,
  keepExtras,
  mapThreads,
} from '@/kernel/assistant/lines/keep-extras';
import {
  type AssistantExtras,
  type AssistantLine,
  type AssistantThreadId,
  THREAD_IDS,
} from '@/kernel/bff/threads/assistant-line';
import { isRecord } from '@/kernel/net/values';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { mergeById } from '@/kernel/workspace/merge-by-id';

/** Makes the threads out of the newest ones. It may run more than once, and must not change what it is given. */
type ThreadsChange = (threads: AssistantExtras) => AssistantExtras;

export interface ThreadsState {
  threads: AssistantExtras;
  /** False until the device has given what it holds. */
  ready: boolean;
}

const record = createKeptRecord<AssistantExtras>({
  prefix: 'orvanta.assistant.extras',
  empty: emptyAssistantExtras(),
  parse: (stored) => (isRecord(stored) ? keepExtras(stored) : null),
  merge: (account, guest) =>
    mapThreads((thread) => boundThread(mergeById(account[thread], guest[thread]))),
});

const shown = createCell<ThreadsState>({ threads: emptyAssistantExtras(), ready: false });
/** Changes that are shown but not stored yet, because the stored threads could not be read so far. */
let waiting: ThreadsChange[] = [];

const follow = createOnce(() => {
  // Subscribe before the record does: after an account change it reports the new account's threads, and the old changes
  // must be gone by then.
  subscribeAccountChange((_session, before) => {
    if (before.kind !== 'guest') waiting = [];
    else if (waiting.length > 0) void store();
  });
  record.subscribe(show);
});

/** The conversations of whoever uses the app: the one copy for all views. A reply is in it when it has ended. */
export const threadsStore: Source<ThreadsState> = {
  get: shown.get,
  subscribe(listener) {
    const unsubscribe = shown.subscribe(listener);
    follow();
    return unsubscribe;
  },
};

/** What the device holds. */
export function loadAssistantExtras(): Promise<AssistantExtras> {
  follow();
  return record.load();
}

/** The same with what another tab has written this moment. */
export const readStoredThreads = record.readNow;

/** Hears each time that something else is stored. */
export function subscribeStoredThreads(listener: () => void): () => void {
  follow();
  return record.subscribe(() => listener());
}

/** Shows the change at once. Resolves when the device has had its chance to keep it. */
export function changeThreads(change: ThreadsChange): Promise<void> {
  follow();
  waiting.push(change);
  show();
  return store();
}

export function changeThread(thread: AssistantThreadId, change: LinesChange): unknown {
  return changeThreads((threads) => ({ ...threads, [thread]: change(threads[thread]) }));
}

/** On this device alone. What the workspace keeps comes back with the next hydrate. */
export async function clearThreads(): Promise<void> {
  follow();
  waiting = [];
  await record.clearIn();
}

function show(): void {
  const stored = record.get();
  shown.set({
    threads: waiting.reduce((threads, change) => change(threads), stored ?? emptyAssistantExtras()),
    ready: stored !== null,
  });
}

async function store(): Promise<void> {
  let taken: readonly ThreadsChange[] | null = null;
  await record.change((stored) => {
    if (!taken) {
      taken = waiting;
      waiting = [];
    }
    const changed = taken.reduce((threads, change) => change(threads), stored);
    const next = mapThreads((thread) => boundThread(changed[thread]));
    return THREAD_IDS.every((thread) => sameLines(next[thread], stored[thread])) ? null : next;
  });
}

function sameLines(a: readonly AssistantLine[], b: readonly AssistantLine[]): boolean {
  return a === b || (a.length === b.length && a.every((line, at) => line === b[at]));
}
