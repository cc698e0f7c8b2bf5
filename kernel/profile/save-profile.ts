import {
  type ProfilePatch,
  type ProfilePatchResult,
  saveProfilePatch,
} from '@/kernel/bff/profile-patch';
import { editableDisplayName } from '@/kernel/bff/profile-rules';
import { readSession } from '@/kernel/session/session-store';
import { createKeyLine } from '@/kernel/signals/key-line';
import { stillCurrentWorkspace, type WorkspaceBucket } from '@/kernel/workspace/bucket';
import { notifyProfileSaved, profileStore } from './live-profile';

const writes = createKeyLine();

/**
 * Saves what has changed of the profile, one change after the other. The server takes nothing without a name: who gives
 * none has not just seen it, so it is read again, or an older one would come back. Other saves don't wait for that.
 */
export async function saveProfile(
  bucket: WorkspaceBucket,
  change: Partial<ProfilePatch>,
): Promise<ProfilePatchResult> {
  if (!change.display_name) await profileStore.load(true);
  return writes(bucket, async () => {
    const display_name = change.display_name ?? nameNow();
    if (!stillCurrentWorkspace(bucket)) return { ok: false, reason: 'needs-account' };
    const result = await saveProfilePatch({ ...change, display_name });
    if (result.ok) notifyProfileSaved(bucket, result.name, change.bio);
    return result;
  });
}

function nameNow(): string {
  const { value } = profileStore.get();
  const session = readSession();
  const { displayName, username } = session.kind === 'signed-in' ? session : {};
  return editableDisplayName(value?.displayName ?? displayName, value?.username ?? username);
}
