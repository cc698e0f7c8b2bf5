import { fetchWonderBoard, fetchWonderComments } from '@/kernel/bff/wonderland/wonderland';
import { type SessionIdentityKey, sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';

interface Told<T> {
  account: SessionIdentityKey;
  rows: readonly T[];
}

export interface CommunityList<T> extends Source<Told<T> | null> {
  /** Asks the server. When it has nothing to say, what it has told before stays. */
  read(): Promise<void>;
}

/** Whom people like most. */
export const wonderLeaders = createCommunityList(
  async () => (await fetchWonderBoard())?.leaders ?? null,
);

/** What people say. */
export const wonderVoices = createCommunityList(
  async () => (await fetchWonderComments())?.comments ?? null,
);

/** For the account that is there, guests included. */
function createCommunityList<T>(ask: () => Promise<readonly T[] | null>): CommunityList<T> {
  const told = createCell<Told<T> | null>(null);
  let asked = 0;
  let taken = 0;
  return {
    get: told.get,
    subscribe: told.subscribe,
    async read() {
      asked += 1;
      const turn = asked;
      const account = sessionIdentityKey(readSession());
      const rows = await ask();
      const isNews = turn > taken && account === sessionIdentityKey(readSession());
      if (rows && isNews) {
        taken = turn;
        told.set({ account, rows });
      }
    },
  };
}
