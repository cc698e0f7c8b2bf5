import { DISCOVER_CHANNELS } from '@/kernel/bff/discover/discover-ids';
import { discoverFeeds } from '@/kernel/bff/discover/feed';
import { createCell } from '@/kernel/signals/cell';

/** What has been taken down since the app began. Lists of published works may hold it a while longer. */
export const withdrawnContents = createCell<ReadonlySet<string>>(new Set());

/** Removes withdrawn works from all feeds. Resolves once they are removed from the feeds stored on the device, too. */
export async function hideWithdrawn(contentIds: Iterable<string>): Promise<void> {
  const gone = new Set(contentIds);
  if (gone.size === 0) return;
  withdrawnContents.set(new Set([...withdrawnContents.get(), ...gone]));
  await Promise.all(DISCOVER_CHANNELS.map((channel) => discoverFeeds.restore(channel)));
  discoverFeeds.change((pieces) => {
    const left = pieces.filter(({ id }) => !gone.has(id));
    return left.length < pieces.length ? left : pieces;
  });
}

/** The feeds are asked anew, however young they are. */
export function showPublished(contentId: string): void {
  const left = new Set(withdrawnContents.get());
  if (left.delete(contentId)) withdrawnContents.set(left);
  discoverFeeds.change(() => null);
}
