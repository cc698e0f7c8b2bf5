/** Ids of hidden pieces and of blocked creators together; null while the device is still being asked. */
export type HiddenIds = ReadonlySet<string> | null;

/** What the user still wants to see. Nothing before that is known: a blocked piece must not flash up. */
export function withoutHidden<T extends { id: string; author?: string | null }>(
  items: readonly T[],
  hidden: HiddenIds,
): readonly T[] {
  if (!hidden) return [];
  if (hidden.size === 0) return items;
  return items.filter(({ id, author }) => !hidden.has(id) && !(author && hidden.has(author)));
}
