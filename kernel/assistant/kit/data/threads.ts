// biome-ignore lint/style/noRestrictedImports: the compiler skips a hook that calls no other.
import { useMemo } from 'react';
import { type AssistantThreadId, THREAD_IDS } from '@/kernel/bff/threads/assistant-line';

/** In the order of their chips. */
export const ASSISTANT_THREADS: readonly AssistantThreadId[] = THREAD_IDS;

/** The threads that a host wants to be seen, in its order; all of them when it names none. */
export function useVisibleAssistantThreads(
  threads?: readonly AssistantThreadId[] | null,
): readonly AssistantThreadId[] {
  // Memoized by hand, because the React Compiler skips hooks that call no other hook. The list must stay the same
  // object.
  return useMemo(() => {
    const known = [...new Set(threads)].filter((thread) => ASSISTANT_THREADS.includes(thread));
    return known.length > 0 ? known : ASSISTANT_THREADS;
  }, [threads]);
}

/** The wanted thread, as long as it can be seen. */
export function pickAssistantThread(
  visible: readonly AssistantThreadId[],
  wanted: AssistantThreadId,
): AssistantThreadId {
  return visible.includes(wanted) ? wanted : (visible[0] ?? 'chat');
}
