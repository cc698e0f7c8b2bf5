import { dropPicture, keepPicture } from '@/kernel/platform/keep-picture';
import { pickFile } from '@/kernel/platform/pick-file';
import { saveProfile } from '@/kernel/profile/save-profile';
import { isSignedIn } from '@/kernel/session/session-settle';
import { deleteKv, getKv, setKv } from '@/kernel/storage/kv-store';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { AVATAR_DELETED_VALUE } from './avatar-image';
import { avatarKey, holdCustomAvatar } from './custom-avatar';

type AvatarPick =
  { ok: true; uri: string } | { ok: false; reason: 'cancelled' | 'denied' | 'failed' };

/** Lets the user pick a picture, and gives where the device keeps a copy of it. */
export async function pickCustomAvatarImage(): Promise<AvatarPick> {
  const pick = await pickFile({ from: 'library', accept: 'image/*' });
  if (!pick.ok) {
    return { ok: false, reason: pick.reason === 'unavailable' ? 'failed' : pick.reason };
  }
  const [file] = pick.files;
  const uri = file ? await keepPicture(file.uri) : null;
  return uri ? { ok: true, uri } : { ok: false, reason: 'failed' };
}

/** It shows at once. A device that refuses to keep it shows it as long as the app runs. */
export async function setCustomAvatar(
  uri: string,
  bucket: WorkspaceBucket = workspaceCacheBucket(),
): Promise<void> {
  holdCustomAvatar(bucket, uri);
  const before = await getKv(avatarKey(bucket));
  await setKv(avatarKey(bucket), uri);
  if (before && before !== uri) void dropPicture(before);
  void tellServer(uri, bucket);
}

/** The letter shows then, also where the account has a picture. */
export function removeCustomAvatar(bucket?: WorkspaceBucket): Promise<void> {
  return setCustomAvatar(AVATAR_DELETED_VALUE, bucket);
}

/** For an account that is gone. */
export async function forgetCustomAvatar(bucket: WorkspaceBucket): Promise<void> {
  const before = await getKv(avatarKey(bucket));
  holdCustomAvatar(bucket, null);
  await deleteKv(avatarKey(bucket));
  if (before) await dropPicture(before);
}

/** A picture that lies on this device is of no use to others. */
async function tellServer(uri: string, bucket: WorkspaceBucket): Promise<void> {
  const isRemoval = uri === AVATAR_DELETED_VALUE;
  if (!isRemoval && !/^https?:/i.test(uri)) return;
  if (!isSignedIn() || !stillCurrentWorkspace(bucket)) return;
  await saveProfile(bucket, { avatar_url: isRemoval ? '' : uri });
}
