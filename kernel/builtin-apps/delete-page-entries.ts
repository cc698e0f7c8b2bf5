import { dropFrameEntries } from '@/kernel/ui/page-view/frame-storage';
import { bucketOfUser, type WorkspaceBucket } from '@/kernel/workspace/bucket';

/**
 * Deletes what the built-in pages have stored in this browser for one workspace. On a phone this data is inside the web
 * view, where only the page itself can reach it, and only for the same account.
 */
export function deletePageEntriesOf(bucket: WorkspaceBucket): Promise<void> {
  // The name ends with "@" and the user's id, as in "list_app_a@ana". The id itself may contain an "@", so the end of
  // the name is compared.
  return dropFrameEntries((entry) =>
    [...entry.matchAll(/@/g)].some(({ index }) => bucketOfUser(entry.slice(index + 1)) === bucket),
  );
}
