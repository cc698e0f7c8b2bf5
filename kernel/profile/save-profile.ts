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
 * Saves what has changed of the profile, one change after the other. The server takes nothing without a name: where
 * that has not changed, the one that it has by then goes along, or an older one would come back.
 */
export function saveProfile(
  bucket: WorkspaceBucket,
  change: Partial<ProfilePatch>,
): Promise<ProfilePatchResult> {
  return writes(bucket, async () => {
    const display_name = change.display_name ?? (await nameNow());
    if (!stillCurrentWorkspace(bucket)) return { ok: false, reason: 'needs-account' };
    const result = await saveProfilePatch({ ...change, display_name });
    if (result.ok) notifyProfileSaved(bucket, change.display_name && result.name, change.bio);
    return result;
  });
}

/** Read again, since another device may have changed it. */
async function nameNow(): Promise<string> {
  const { value } = await profileStore.load(true);
  const session = readSession();
  const { displayName, username } = session.kind === 'signed-in' ? session : {};
  return editableDisplayName(value?.displayName ?? displayName, value?.username ?? username);
}
