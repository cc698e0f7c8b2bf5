import {
  GUEST_BUCKET,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { createKeptRecord, type KeptRecord } from '@/kernel/workspace/kept-record';
import type { RecordPrefix } from '@/kernel/workspace/stored-records';

type Terms = readonly string[];

/**
 * "kept": the device remembers it. "session": it refused, and the old terms may be back after a restart. "missed":
 * the account has changed meanwhile, and nothing was done.
 */
type Landing = 'kept' | 'session' | 'missed';

export interface LaneOutcome {
  landing: Landing;
  /** What the lane holds now; null when nothing was done. */
  terms: Terms | null;
}

/** The terms last searched for in one list, newest first, kept per workspace. */
export interface RecentSearchLane extends Pick<KeptRecord<Terms>, 'get' | 'subscribe' | 'load'> {
  remember(term: string): Promise<Terms>;
  forget(term: string): Promise<Terms>;
  clear(): Promise<LaneOutcome>;
  /** Answers with the number of terms that are gone. */
  clearIn(bucket: WorkspaceBucket): Promise<{ landing: 'kept' | 'session'; terms: number }>;
  /** Takes back a clearing; what was searched for since then stays in front. */
  restore(terms: Terms): Promise<LaneOutcome>;
}

interface LaneRules {
  mostTerms?: number;
  longestTerm?: number;
  /** Terms that differ in case alone are two. */
  caseCounts?: boolean;
  /** Keys of earlier releases: see `createKeptRecord`. */
  former?: readonly string[];
}

export function createRecentSearchLane(
  prefix: RecordPrefix,
  { mostTerms = 8, longestTerm = 40, caseCounts = false, former }: LaneRules = {},
): RecentSearchLane {
  const record = createKeptRecord<Terms>({
    prefix,
    empty: [],
    parse: readTerms,
    merge: (account, guest) => readTerms([...guest, ...account]) ?? account,
    ...(former && { former }),
  });
  const { get, load, subscribe } = record;

  async function change(update: (terms: Terms) => Terms | null): Promise<Terms> {
    return (await record.change(update, { tellUser: false })) ?? load();
  }

  return {
    get,
    load,
    subscribe,
    remember(text) {
      const [term] = readTerms([text]) ?? [];
      if (term === undefined) return load();
      return change((terms) => [term, ...without(terms, [term])].slice(0, mostTerms));
    },
    forget: (text) =>
      change((terms) => {
        const left = without(terms, [text.trim()]);
        return left.length < terms.length ? left : null;
      }),
    async clear() {
      const bucket = await settledWorkspaceBucket();
      // Writes an empty list instead of deleting the record: without a record, terms of an earlier release would come
      // back.
      if (former && bucket === GUEST_BUCKET) return write(() => []);
      const { landing } = await record.clearIn(bucket);
      return stillCurrentWorkspace(bucket)
        ? { landing, terms: [] }
        : { landing: 'missed', terms: null };
    },
    async clearIn(bucket) {
      const { landing, own, waiting } = await record.clearIn(bucket);
      return { landing, terms: new Set([...own, ...waiting].map(fold)).size };
    },
    restore: (given) =>
      write((present) => {
        const missing = without(readTerms(given) ?? [], present);
        return missing.length > 0 ? [...present, ...missing].slice(0, mostTerms) : null;
      }),
  };

  async function write(update: (terms: Terms) => Terms | null): Promise<LaneOutcome> {
    const bucket = await settledWorkspaceBucket();
    let landed = true;
    const terms = await record.change(update, {
      tellUser: false,
      onLanded: (isKept) => {
        landed = isKept;
      },
    });
    if (!stillCurrentWorkspace(bucket)) return { landing: 'missed', terms: null };
    return { landing: landed ? 'kept' : 'session', terms: terms ?? (await load()) };
  }

  function readTerms(stored: unknown): Terms | null {
    if (!Array.isArray(stored)) return null;
    const kept: string[] = [];
    for (const value of stored) {
      const term = typeof value === 'string' ? value.trim() : '';
      const counts = term !== '' && term.length <= longestTerm && without([term], kept).length > 0;
      if (counts && kept.length < mostTerms) kept.push(term);
    }
    return kept;
  }

  function without(terms: Terms, others: Terms): string[] {
    const known = others.map(fold);
    return terms.filter((term) => !known.includes(fold(term)));
  }

  function fold(term: string): string {
    return caseCounts ? term : term.toLowerCase();
  }
}
