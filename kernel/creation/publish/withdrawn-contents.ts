import { DISCOVER_CHANNELS } from '@/kernel/bff/discover/discover-ids';
import { discoverFeeds } from '@/kernel/bff/discover/feed';
import { isTakenDownHere } from './own-publications';
import { forgetPublication, pickPublished } from './publish-state';

/** What has been taken down since the app began. Lists of published works may hold it a while longer. */
export const withdrawnContents = pickPublished(
  ({ publications }) =>
    new Set(publications.filter(isTakenDownHere).map(({ contentId }) => contentId)),
);

/** Resolves once they are removed from the feeds stored on the device, too. */
export async function hideWithdrawn(contentIds: Iterable<string>): Promise<void> {
  const gone = new Set(contentIds);
  if (gone.size === 0) return;
  await forgetPublication(...gone);
  await Promise.all(DISCOVER_CHANNELS.map((channel) => discoverFeeds.restore(channel)));
  discoverFeeds.change((pieces) => {
    const left = pieces.filter(({ id }) => !gone.has(id));
    return left.length < pieces.length ? left : pieces;
  });
}
