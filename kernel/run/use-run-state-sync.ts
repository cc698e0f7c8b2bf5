import { useState } from 'react';
import { fetchAppState, saveAppState } from '@/kernel/bff/creation/app-state-api';
import { isRecord } from '@/kernel/net/values';
import { sessionUserId } from '@/kernel/session/session-store';

const QUIET_MS = 350;

/** Keeps the state of a running app on the server, where its page finds it at the next run. */
export function useRunStateSync(appId: string | null | undefined) {
  const [scheduleSave] = useState(createSaver);
  return {
    syncAppState(state: unknown): void {
      if (appId && state) scheduleSave(appId, state);
    },
    async pullAppState(): Promise<unknown> {
      return appId ? fetchAppState(appId) : null;
    },
  };
}

/** Saves the last state of a burst. It goes out even when the app has been left meanwhile. */
function createSaver() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (appId: string, state: unknown) => {
    const userId = sessionUserId();
    clearTimeout(timer);
    timer = setTimeout(() => {
      // What one account did is not saved as another's.
      if (sessionUserId() !== userId) return;
      void saveAppState(appId, isRecord(state) && 'state' in state ? state.state : state);
    }, QUIET_MS);
  };
}
