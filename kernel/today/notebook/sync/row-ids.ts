import { createLandedIds } from '@/kernel/workspace/landed-ids';

/** By which id a row is known now. Open views go on naming it by the one that it had when they opened. */
export function createRowIds() {
  const landed = createLandedIds();
  /** Samples that have become the user's own, and so drafts. */
  const adopted = new Map<string, string>();
  const removed = new Set<string>();
  const idOf = (id: string) => landed.idOf(adopted.get(id) ?? id);
  return {
    idOf,
    /** False when the draft is being posted, or has been. */
    begin: landed.begin,
    end: landed.end,

    adopt(sampleId: string, draftId: string): void {
      adopted.set(sampleId, draftId);
    },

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
