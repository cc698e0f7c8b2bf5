import { isLocalWorkspaceDraftId } from '@/kernel/workspace/bucket';
import { contentKey } from './content-key';
import { idsOf, type JoinedRows, type ListRow } from './list-parts';

interface JoinOptions<Row> {
  /** The row of the workspace, with what only its draft knows. */
  withExtras(row: Row, draft: Row): Row;
  /** Whether two rows with the same words are one; by default they are. */
  isOne?(held: Row, row: Row): boolean;
}

/**
 * Joins two lists and leaves out rows with the same words. A row of the workspace replaces a draft. Otherwise the first
 * one stays.
 */
export function joinRows<Row extends ListRow>(
  first: readonly Row[],
  second: readonly Row[],
  { withExtras, isOne = () => true }: JoinOptions<Row>,
): JoinedRows<Row> {
  const joined: Row[] = [];
  const ids = new Set<string>();
  const places = new Map<string, number[]>();
  const landed = new Map<string, string>();
  const twins = new Map<string, string[]>();
  for (const row of [...first, ...second]) {
    if (ids.has(row.id)) continue;
    const key = contentKey(row);
    const alike = (key !== null && places.get(key)) || [];
    const place = alike.find((at) => isOne(joined[at] as Row, row));
    const held = place === undefined ? undefined : joined[place];
    if (place === undefined || !held) {
      if (key !== null) places.set(key, [...alike, joined.length]);
      joined.push(row);
    } else if (isLocalWorkspaceDraftId(held.id) && !isLocalWorkspaceDraftId(row.id)) {
      const formerIds = [...(row.formerIds ?? []), ...idsOf(held)];
      joined[place] = { ...withExtras(row, held), formerIds };
      landed.set(held.id, row.id);
    } else {
      twins.set(held.id, [...(twins.get(held.id) ?? []), ...idsOf(row)]);
      continue;
    }
    ids.add(row.id);
  }
  return { rows: joined, landed, twins };
}
