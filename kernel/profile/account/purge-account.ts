import { deletePageEntriesOf } from '@/kernel/builtin-apps/delete-page-entries';
import { forgetCustomAvatar } from '@/kernel/profile/avatar/change-avatar';
import { deleteAppFilesOf } from '@/kernel/system/delete-app-files';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { deleteRecords } from '@/kernel/workspace/stored-records';

/** Deletes all that an account has left on this device but its shelves, which are cleared before. */
export async function purgeAllAccountLocalData(bucket: WorkspaceBucket): Promise<void> {
  await Promise.allSettled([
    deleteRecords(bucket, ({ deletion }) => deletion === 'purged'),
    forgetCustomAvatar(bucket),
    deleteAppFilesOf(bucket),
    deletePageEntriesOf(bucket),
  ]);
}
