import { isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import type { Change, ListName } from './list-parts';

type Marks = Readonly<Record<string, readonly Change[]>>;

interface Unsent {
  /** By the ids of the rows. What a row says now is what is sent. */
  changes: Marks;
  /** Drafts that went out, as `posted-drafts.ts` keeps them. */
  posted: readonly unknown[];
}

const NONE: Unsent = { changes: {}, posted: [] };

const record = createKeptRecord<Readonly<Record<ListName, Unsent>>>({
  prefix: 'orvanta.today.unsent',
  empty: { notes: NONE, tasks: NONE },
  parse: (stored) =>
    isRecord(stored) ? { notes: readUnsent(stored.notes), tasks: readUnsent(stored.tasks) } : null,
});

/** What the workspace has not heard of a list, or has not answered. It outlives the app. */
export function createUnsentPart<Key extends keyof Unsent>(list: ListName, key: Key) {
  return {
    load: async (): Promise<Unsent[Key]> => (await record.load())[list][key],
    /** Also what another tab has just written. */
    readNow: async (): Promise<Unsent[Key]> => (await record.readNow())[list][key],
    change: (update: (part: Unsent[Key]) => Unsent[Key]) =>
      record.change((all) => {
        const part = all[list][key];
        const next = update(part);
        return next === part ? null : { ...all, [list]: { ...all[list], [key]: next } };
      }),
  };
}

function readUnsent(stored: unknown): Unsent {
  if (!isRecord(stored)) return NONE;
  const { changes, posted } = stored;
  return {
    changes: isRecord(changes) ? readMarks(changes) : NONE.changes,
    posted: Array.isArray(posted) ? posted : NONE.posted,
  };
}

function readMarks(stored: Readonly<Record<string, unknown>>): Marks {
  const isChange = (value: unknown): value is Change =>
    value === 'words' || value === 'tick' || value === 'gone';
  const entries = Object.entries(stored).flatMap(([id, changes]) =>
    Array.isArray(changes) ? [[id, changes.filter(isChange)] as const] : [],
  );
  return Object.fromEntries(entries.filter(([, changes]) => changes.length > 0));
}
