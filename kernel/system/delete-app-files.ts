import { safeRequire } from '@/kernel/platform/optional-modules';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { APP_FOLDERS } from './sandbox-path';

/** Deletes what micro-apps have stored as files for that workspace. */
export async function deleteAppFilesOf(bucket: WorkspaceBucket): Promise<void> {
  const files = safeRequire('expo-file-system/legacy');
  if (!files?.documentDirectory) return;
  const place = `${files.documentDirectory}${APP_FOLDERS}`;
  // Before the first file of the first app there is no such folder.
  const apps = await files.readDirectoryAsync(place).catch(() => []);
  const folders = apps.map((app) => `${place}${app}/${bucket}/`);
  await Promise.allSettled(
    folders.map((folder) => files.deleteAsync(folder, { idempotent: true })),
  );
}
