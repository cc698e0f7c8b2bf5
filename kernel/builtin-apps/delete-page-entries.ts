import { dropFrameEntries } from '@/kernel/ui/page-view/frame-storage';
import { bucketOfUser, type WorkspaceBucket } from '@/kernel/workspace/bucket';

/**
 * Deletes what the app's own pages have kept in this browser for that workspace's account. On a phone it lies in the
 * web view, where only the page itself reaches it, and only for that account.
 */
export function deletePageEntriesOf(bucket: WorkspaceBucket): Promise<void> {
  // "list_app_a@ana": the user's id ends the name, and may hold the sign itself.
  return dropFrameEntries((entry) =>
    [...entry.matchAll(/@/g)].some(({ index }) => bucketOfUser(entry.slice(index + 1)) === bucket),
  );
}
