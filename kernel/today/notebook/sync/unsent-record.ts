import { isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import type { Change, ListName } from './list-parts';

/** "refused": the workspace would not take the words, and the user knows. They stay here as they were typed. */
export type Mark = Change | 'refused';
type Marks = Readonly<Record<string, readonly Mark[]>>;

interface Unsent {
  /** The unsent changes by row id. Only the kind of change is stored: the row itself has the latest words. */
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
  const entries = Object.entries(stored).flatMap(([id, marks]) =>
    Array.isArray(marks) ? [[id, marks.flatMap(readMark)] as const] : [],
  );
  return Object.fromEntries(entries.filter(([, marks]) => marks.length > 0));
}

const WORDS = ['title', 'body', 'kind'] as const;
const MARKS = [...WORDS, 'tick', 'gone', 'refused'] as const;

/** An earlier release did not tell one word from another. */
function readMark(stored: unknown): readonly Mark[] {
  return stored === 'words' ? WORDS : MARKS.filter((mark) => mark === stored);
}
