/** The parts of a text have no names: what tells them apart is their place, which a growing text never changes. */
export function keyed<T>(items: readonly T[]): { key: string; item: T }[] {
  return items.map((item, at) => ({ key: String(at), item }));
}
