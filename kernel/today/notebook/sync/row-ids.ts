import { createLandedIds } from '@/kernel/workspace/landed-ids';
import type { ListRow, RowStore } from './list-parts';

/** Finds rows by any id that they had, and remembers what has happened to them. */
export function createRowIds<Row extends ListRow>(store: RowStore<Row>) {
  const landed = createLandedIds();
  const removed = new Set<string>();
  let twins: ReadonlyMap<string, readonly string[]> = new Map();

  function find(rows: readonly Row[], id: string): Row | undefined {
    const named = (name: string) =>
      rows.find((row) => row.id === name) ?? rows.find((row) => row.formerIds?.includes(name));
    const shown = [...twins].find(([, alike]) => alike.includes(id))?.[0];
    return named(id) ?? (shown === undefined ? undefined : named(shown));
  }

  return {
    find,
    /** What the row is called now, or was in the end: somebody may still talk about a note that is gone. */
    idOf: (id: string): string => find(store.get() ?? [], id)?.id ?? landed.idOf(id),
    /** False when the draft is being sent, or was sent already. */
    begin: landed.begin,
    end: landed.end,

    /** Takes over the duplicates that the last read has found. */
    noteTwins: (found: typeof twins) => {
      twins = found;
    },
    withTwins: (id: string): readonly string[] => [id, ...(twins.get(id) ?? [])],

    noteRemoved: (id: string) => void removed.add(id),
    /** The user has removed it in this tab. */
    isRemoved: (id: string) => removed.has(id),
  };
}

export type RowIds<Row extends ListRow> = ReturnType<typeof createRowIds<Row>>;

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
