interface Written {
  title: string;
  body: string;
  /** The device has only the beginning of the text. */
  isCut?: boolean;
}

const LEAST = ':::'.length;
const known = new WeakMap<Written, string | null>();

/** Two rows with the same key say the same thing. Null for one that says nothing, or more than the device knows. */
export function contentKey(row: Written): string | null {
  const held = known.get(row);
  if (held !== undefined) return held;
  const key = [row.title, row.body].map((text) => text.trim().replace(/\s+/g, ' ')).join(':::');
  const found = row.isCut || key.length <= LEAST ? null : key;
  known.set(row, found);
  return found;
}
