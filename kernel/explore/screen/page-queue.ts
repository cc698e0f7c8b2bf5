import type { ContentMore, ContentSeed } from '@/kernel/surfaces/overlay/content-queue';

interface Seeded {
  id: string;
  seed?: ContentSeed;
}

type SeedIndex = ReadonlyMap<string, ContentSeed>;

/** Cards that open otherwise, such as apps, have none. */
export function seedsOf(cards: readonly Seeded[]): ContentSeed[] {
  return cards.flatMap(({ seed }) => seed ?? []);
}

export function seedIndexOf(cards: readonly Seeded[]): SeedIndex {
  return new Map(cards.flatMap(({ id, seed }) => (seed ? [[id, seed] as const] : [])));
}

export function queueByIds(index: SeedIndex, ids: readonly string[]): ContentSeed[] {
  return ids.flatMap((id) => index.get(id) ?? []);
}

/** Brings the rest into the queue page by page; null when there is none. */
export function pagedMoreByIds(
  index: SeedIndex,
  peerIds: readonly string[],
  restIds: readonly string[],
  page: number,
): ContentMore | null {
  const rest = queueByIds(index, restIds);
  if (rest.length === 0 || page < 1) return null;
  const peers = queueByIds(index, peerIds);
  let taken = 0;
  return {
    left: rest.length,
    expand() {
      taken = Math.min(taken + page, rest.length);
      return { queue: [...peers, ...rest.slice(0, taken)], left: rest.length - taken };
    },
  };
}
