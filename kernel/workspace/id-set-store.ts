/*
 * Keeps a list of ids for each workspace in a kept record and hands it out as a lookup object. The
 * stored form stays an array because its order decides which ids drop out at the limit. Stored
 * lists, joined lists and single new ids all pass through the same cleaning.
 */
import { asText } from '@/kernel/net/values';
import type { WorkspaceBucket } from './bucket';
import { createKeptRecord } from './kept-record';
import type { RecordPrefix } from './stored-records';

const ID_MAX = 80;
const IDS_MAX = 200;

export type IdSet = Readonly<Record<string, true>>;

export interface IdSetStore {
  load(): Promise<IdSet>;
  /** Adds or removes the id and gives the set after it. Subscribers are not told: the caller shows the result. */
  set(id: string, on: boolean): Promise<IdSet>;
  subscribe(listener: (ids: IdSet) => void): () => void;
  clearIn(bucket: WorkspaceBucket): Promise<{ landing: 'kept' | 'session'; ids: number }>;
}

/** A set of ids per workspace: what the user liked, follows, saved. The newest 200 stay. */
export function createIdSetStore(prefix: RecordPrefix): IdSetStore {
  const record = createKeptRecord<readonly string[]>({
    prefix,
    empty: [],
    parse: parseIds,
    // The guest's ids go behind the account's and so count as newer: beyond 200, the account's
    // oldest give way first.
    merge: (account, guest) => parseIds([...account, ...guest]) ?? account,
    kind: 'mark',
    echo: false,
  });

  return {
    load: async () => toIdSet(await record.load()),

    async set(id, on) {
      // An id that cleaning rejects, such as a blank one, leaves `clean` undefined, and nothing is
      // written.
      const [clean] = parseIds([id]) ?? [];
      const changed =
        clean === undefined
          ? null
          : await record.change((ids) => {
              // Taking the id out first means that adding it again moves it to the newest end
              // instead of storing it twice.
              const others = ids.filter((other) => other !== clean);
              return on ? [...others, clean].slice(-IDS_MAX) : others;
            });
      // Without a change the caller gets the set as last known, or an empty one if nothing has
      // been loaded.
      return toIdSet(changed ?? record.get() ?? []);
    },

    subscribe: (listener) => record.subscribe((ids) => listener(toIdSet(ids))),

    async clearIn(bucket) {
      const { landing, own, waiting } = await record.clearIn(bucket);
      // An id that both the account and the waiting guest copy hold counts once.
      return { landing, ids: new Set([...own, ...waiting]).size };
    },
  };
}

/** Oldest first. */
function parseIds(stored: unknown): string[] | null {
  if (!Array.isArray(stored)) return null;
  const ids = stored.map((id) => asText(id, { max: ID_MAX })).filter((id) => id !== null);
  // Duplicates go before the cut, so they take up none of the 200 places.
  return [...new Set(ids)].slice(-IDS_MAX);
}

function toIdSet(ids: readonly string[]): IdSet {
  return Object.fromEntries(ids.map((id) => [id, true]));
}
