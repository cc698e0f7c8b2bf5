/** The steps in the user's order; those that it doesn't name come first, as they stand in the template. */
export function inOrder<Step extends { id: string }>(
  steps: readonly Step[],
  order: readonly string[],
): Step[] {
  return [...steps].sort((one, other) => order.indexOf(one.id) - order.indexOf(other.id));
}

/** Null for a move from or to a place that isn't there. */
export function moved(ids: readonly string[], from: number, to: number): string[] | null {
  const id = ids[from];
  if (id === undefined || ids[to] === undefined) return null;
  const others = ids.filter((_, at) => at !== from);
  return [...others.slice(0, to), id, ...others.slice(to)];
}
