import { createLandedIds } from '@/kernel/workspace/landed-ids';

/** By which id a row is known now. Open views go on naming it by the one that it had when they opened. */
export function createRowIds() {
  const landed = createLandedIds();
  /** New draft ids of samples that the user has changed, and of rows that were deleted elsewhere but changed here. */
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
    /** False when the draft is being sent, or was sent already. */
    begin: landed.begin,
    end: landed.end,

    adopt(formerId: string, draftId: string): void {
      adopted.set(formerId, draftId);
    },

    /** Takes over the duplicates that the last read has found. */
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

/** Remembers which rows were changed while a read was running: its answer may be older than the change. */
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
