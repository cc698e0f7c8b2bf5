/*
 * Leaves out the improve and swarm threads while their modules are off, and passes the rest, still
 * in the order of `ASSISTANT_THREADS`, through `useVisibleAssistantThreads`, whose result is
 * returned.
 */
import { ASSISTANT_THREADS, useVisibleAssistantThreads } from '@/kernel/assistant/kit/data/threads';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { useModuleOn } from '@/kernel/modules/module-gate';

/** The threads that the server has not switched off. */
export function useVisibleThreads(): readonly AssistantThreadId[] {
  const hasImprove = useModuleOn('assistant.chipImprove');
  const hasSwarm = useModuleOn('assistant.chipSwarm');
  return useVisibleAssistantThreads(
    ASSISTANT_THREADS.filter(
      (thread) => (thread !== 'improve' || hasImprove) && (thread !== 'swarm' || hasSwarm),
    ),
  );
}
