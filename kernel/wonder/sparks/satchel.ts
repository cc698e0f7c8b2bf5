import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { type KeptSpark, parseRow, type WonderSpark } from './wonder-spark';

/** The newest first. */
type Satchel = readonly KeptSpark[];

export interface ReleasedSpark {
  row: KeptSpark;
  /** Where it stood. */
  at: number;
}

const MOST_KEPT = 40;

/** The ideas that the user keeps. */
export const wonderSatchel = createKeptRecord<Satchel>({
  prefix: 'orvanta.wonder.satchel',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? joined(stored.map(parseRow)) : null),
  merge: (account, guest) => joined([...guest, ...account]),
  kind: 'mark',
});

/** Puts it first. Whether the device has written it. */
export async function keepWonderSpark(spark: WonderSpark): Promise<boolean> {
  const row = parseRow({ ...spark, keptAt: null });
  return row !== null && write((rows) => joined([row, ...rows]));
}

/** Null when there was nothing to release, and when the device has not written it. */
export async function releaseWonderSpark(id: string): Promise<ReleasedSpark | null> {
  let released: ReleasedSpark | null = null;
  const isWritten = await write((rows) => {
    const at = rows.findIndex((row) => row.id === id);
    const row = rows[at];
    if (!row) return null;
    released = { row, at };
    return rows.filter((other) => other !== row);
  });
  return isWritten ? released : null;
}

/** Puts it back to where it stood, unless it was kept again since. Whether the device has written it. */
export function restoreWonderSpark({ row, at }: ReleasedSpark): Promise<boolean> {
  return write((rows) =>
    rows.some(({ id }) => id === row.id) ? null : joined(rows.toSpliced(at, 0, row)),
  );
}

async function write(update: (rows: Satchel) => Satchel | null): Promise<boolean> {
  let isWritten = false;
  const onLanded = (landed: boolean) => {
    isWritten = landed;
  };
  await wonderSatchel.change(update, { onLanded });
  return isWritten;
}

/** Of two with one id the first stays. */
function joined(rows: readonly (KeptSpark | null)[]): KeptSpark[] {
  const kept = new Map<string, KeptSpark>();
  for (const row of rows) if (row && !kept.has(row.id)) kept.set(row.id, row);
  return [...kept.values()].slice(0, MOST_KEPT);
}
