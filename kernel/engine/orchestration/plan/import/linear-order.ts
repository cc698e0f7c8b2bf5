/** From a node to the one after it. */
export type Edge = readonly [from: string, to: string];

/** The one line that the edges make of all nodes; null when they branch, join, loop or leave a node out. */
export function orderByEdges(ids: readonly string[], edges: readonly Edge[]): string[] | null {
  const known = new Set(ids);
  const next = new Map<string, string>();
  const followers = new Set<string>();
  for (const [from, to] of edges) {
    if (!known.has(from) || !known.has(to) || next.has(from) || followers.has(to)) return null;
    next.set(from, to);
    followers.add(to);
  }
  const starts = ids.filter((id) => !followers.has(id));
  if (starts.length !== 1) return null;
  const line: string[] = [];
  for (let at = starts[0]; at !== undefined; at = next.get(at)) line.push(at);
  return line.length === ids.length ? line : null;
}
