interface Listed {
  id: string;
}

/** The item so many places from the named one; none past either end or for a name not in the list. */
export function stepInList<T extends Listed>(list: readonly T[], id: string, by: number): T | null {
  const at = list.findIndex((item) => item.id === id);
  return at < 0 ? null : (list[at + by] ?? null);
}

/** Takes an item out. `next` is what to show in its place: the one behind it, else the one before. */
export function dropFromList<T extends Listed>(
  list: readonly T[],
  id: string,
): { rest: T[]; next: T | null } {
  const next = stepInList(list, id, 1) ?? stepInList(list, id, -1);
  return { rest: list.filter((item) => item.id !== id), next };
}

/** Puts a grown list in the place of the old one. Items dropped meanwhile stay away. */
export function growList<T extends Listed>(
  grown: readonly T[],
  id: string,
  dropped: ReadonlySet<string> = new Set(),
): { list: T[]; next: T | null } {
  const list = grown.filter((item) => !dropped.has(item.id));
  return { list, next: stepInList(list, id, 1) };
}
