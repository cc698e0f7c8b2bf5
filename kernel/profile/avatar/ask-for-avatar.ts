import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { textsNow } from '@/kernel/i18n/texts';
import { dropPicture } from '@/kernel/platform/keep-picture';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { pickCustomAvatarImage, removeCustomAvatar, setCustomAvatar } from './change-avatar';

/** Lets the user pick a new picture of themselves, and tells how it went. */
export async function changeAvatar(): Promise<void> {
  const bucket = workspaceCacheBucket();
  const pick = await pickCustomAvatarImage();
  const texts = textsNow(PROFILE_EDIT_TEXTS);
  if (!pick.ok) {
    if (pick.reason === 'denied') showToast(texts.avatarPickDenied, { type: 'warning' });
    if (pick.reason === 'failed') showToast(texts.avatarPickFailed, { type: 'error' });
  } else if (stillCurrentWorkspace(bucket)) {
    await setCustomAvatar(pick.uri, bucket);
    showToast(texts.avatarUpdated, { type: 'success' });
  } else {
    // Somebody else is signed in by now, so the copy of the picture is deleted.
    await dropPicture(pick.uri);
  }
}

export async function removeAvatar(): Promise<void> {
  await removeCustomAvatar();
  showToast(textsNow(PROFILE_EDIT_TEXTS).avatarRemoved, { type: 'success' });
}
