import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';

interface OwnChips {
  mine: string;
  queued: string;
}

/** Marks what the user has published: in their feed, among the posters and on Home. */
export function markOwnTags<T extends { id: string; tag: string }>(
  items: readonly T[],
  phases: ReadonlyMap<string, ReceiptPhase>,
  chips: OwnChips,
): readonly T[] {
  // The very list, so that nothing is drawn again for it.
  if (phases.size === 0) return items;
  return items.map((item) => {
    const phase = phases.get(item.id);
    const tag = phase && (phase === 'published' ? chips.mine : chips.queued);
    return tag ? { ...item, tag } : item;
  });
}
