import { deletePageEntriesOf } from '@/kernel/builtin-apps/delete-page-entries';
import { forgetCustomAvatar } from '@/kernel/profile/avatar/change-avatar';
import { flushKvSoon } from '@/kernel/storage/kv-soon';
import { deleteAppFilesOf } from '@/kernel/system/delete-app-files';
import { guestEntitlement } from '@/kernel/wallet/guest-entitlement';
import { withoutTaker } from '@/kernel/wallet/guest-record';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { deleteRecords } from '@/kernel/workspace/stored-records';
import { clearAccountShelves, type HeldShelves, shelvesHeldOnDevice } from './shelves';

/** Deletes all that an account has left on this device. Resolves to what of its shelves the device didn't give up. */
export async function clearAccount(bucket: WorkspaceBucket): Promise<HeldShelves | null> {
  await flushKvSoon();
  const report = await clearAccountShelves(bucket).catch(() => null);
  await purgeAllAccountLocalData(bucket);
  return report && shelvesHeldOnDevice(report);
}

/** All but its shelves, which are cleared before. */
async function purgeAllAccountLocalData(bucket: WorkspaceBucket): Promise<void> {
  await Promise.allSettled([
    deleteRecords(bucket, ({ deletion }) => deletion === 'purged'),
    forgetCustomAvatar(bucket),
    deleteAppFilesOf(bucket),
    deletePageEntriesOf(bucket),
    guestEntitlement.change((held) => withoutTaker(held, bucket)),
  ]);
}
