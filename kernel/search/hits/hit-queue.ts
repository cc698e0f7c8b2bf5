import { pagedMoreByIds, queueByIds } from '@/kernel/explore/screen/page-queue';
import type { ContentMore, ContentSeed } from '@/kernel/surfaces/overlay/content-queue';

/** To step through what stands in a lane, and then through the rest of it, page by page. */
export function hitQueue(
  seeds: readonly (ContentSeed | null)[],
  shown: number,
  page: number,
): { queue: readonly ContentSeed[]; more: ContentMore | null } {
  const index = new Map(seeds.flatMap((seed) => (seed ? [[seed.id, seed] as const] : [])));
  const idsOf = (part: typeof seeds) => part.flatMap((seed) => seed?.id ?? []);
  const peers = idsOf(seeds.slice(0, shown));
  const rest = idsOf(seeds.slice(shown));
  return { queue: queueByIds(index, peers), more: pagedMoreByIds(index, peers, rest, page) };
}
