import { useEffect } from 'react';
import type { SessionIdentityKey } from '@/kernel/session/session-record';
import { useValue } from '@/kernel/signals/use-value';
import { hydrateAssistantExtrasFromWorkspace } from './hydrate-threads';
import { type ThreadsState, threadsStore } from './threads-store';
import { bindAssistantExtrasCloudSync } from './threads-sync';

/** The threads as all views show them. Each view that opens asks what other devices have added. */
export function useAssistantExtrasStore(sessionKey: SessionIdentityKey): ThreadsState {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has another workspace
  useEffect(() => {
    bindAssistantExtrasCloudSync();
    void hydrateAssistantExtrasFromWorkspace();
  }, [sessionKey]);
  return useValue(threadsStore);
}
