import { useState } from 'react';
import { fetchAppState, saveAppState } from '@/kernel/bff/creation/app-state-api';
import { isRecord } from '@/kernel/net/values';
import { sessionUserId } from '@/kernel/session/session-store';

const QUIET_MS = 350;

type HandBack = (state: unknown) => void;

/**
 * Keeps the state of a running app on the server, where its page finds it at the next run. A stored state that could
 * not be read at first is handed back when there is something to save: the page joins the two.
 */
export function useRunStateSync(appId: string | null | undefined, handBack: HandBack = () => {}) {
  const [{ pull, scheduleSave }] = useState(createSync);
  return {
    syncAppState(state: unknown): void {
      if (appId && state) scheduleSave(appId, state, handBack);
    },
    async pullAppState(): Promise<unknown> {
      return appId ? pull(appId) : null;
    },
  };
}

function createSync() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** The server may hold a state that the page has not seen, and a save would replace it. */
  let isUnseen = false;

  async function pull(appId: string): Promise<unknown> {
    const { state, isCertain } = await fetchAppState(appId);
    isUnseen = !isCertain;
    return state;
  }

  async function save(appId: string, state: unknown, handBack: HandBack): Promise<void> {
    const unseen = isUnseen ? await pull(appId) : null;
    if (unseen) handBack(unseen);
    else if (!isUnseen) {
      await saveAppState(appId, isRecord(state) && 'state' in state ? state.state : state);
    }
  }

  return {
    pull,
    /** Saves the last state of a burst. It goes out even when the app has been left meanwhile. */
    scheduleSave(appId: string, state: unknown, handBack: HandBack): void {
      const userId = sessionUserId();
      clearTimeout(timer);
      timer = setTimeout(() => {
        // What one account did is not saved as another's.
        if (sessionUserId() === userId) void save(appId, state, handBack);
      }, QUIET_MS);
    },
  };
}
