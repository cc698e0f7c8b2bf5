import { createLandedIds } from '@/kernel/workspace/landed-ids';

/** By which id a row is known now. Open views go on naming it by the one that it had when they opened. */
export function createRowIds() {
  const landed = createLandedIds();
  /** Samples that have become the user's own, and rows that were deleted elsewhere: they are drafts now. */
  const adopted = new Map<string, string>();
  const removed = new Set<string>();
  let twins: ReadonlyMap<string, readonly string[]> = new Map();

  function idOf(id: string): string {
    const known = landed.idOf(id);
    const next = adopted.get(known) ?? [...twins].find(([, alike]) => alike.includes(known))?.[0];
    return next === undefined ? known : idOf(next);
  }

  return {
    idOf,
    /** False when the draft is being posted, or has been. */
    begin: landed.begin,
    end: landed.end,

    adopt(formerId: string, draftId: string): void {
      adopted.set(formerId, draftId);
    },

    /** Of the last read. */
    noteTwins: (found: typeof twins) => {
      twins = found;
    },
    withTwins: (id: string): readonly string[] => [id, ...(twins.get(id) ?? [])],

    noteRemoved: (id: string) => void removed.add(id),
    /** The user has removed it, here and not in another tab. */
    isRemoved: (id: string) => removed.has(id),

    find<Row extends { id: string }>(rows: readonly Row[], id: string): Row | undefined {
      return rows.find((row) => row.id === id) ?? rows.find((row) => row.id === idOf(id));
    },
  };
}

export type RowIds = ReturnType<typeof createRowIds>;

/** What was changed here since each running read began: its answer may not know of it. */
export function createFreshRows() {
  const reads = new Set<Set<string>>();
  return {
    touch(...ids: readonly string[]): void {
      for (const touched of reads) for (const id of ids) touched.add(id);
    },

    async during<T>(read: (touched: ReadonlySet<string>) => Promise<T>): Promise<T> {
      const touched = new Set<string>();
      reads.add(touched);
      try {
        return await read(touched);
      } finally {
        reads.delete(touched);
      }
    },
  };
}

export type FreshRows = ReturnType<typeof createFreshRows>;
