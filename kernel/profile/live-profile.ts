import { askProfileMe, type ProfileMe } from '@/kernel/bff/profile';
import { withoutNone } from '@/kernel/net/fields';
import { createAccountValue } from '@/kernel/session/account-value';
import { sessionUserId } from '@/kernel/session/session-store';
import { useValue } from '@/kernel/signals/use-value';
import { stillCurrentWorkspace, type WorkspaceBucket } from '@/kernel/workspace/bucket';
import { noteAccountStands } from './account/asked-deletion';

type SavedFields = Partial<Pick<ProfileMe, 'displayName' | 'bio'>>;

/** What was saved here. It holds until the server tells the same: for a while it may still tell the old. */
let saved: { userId: string | null; fields: SavedFields } = { userId: null, fields: {} };

/** What the server keeps of the signed-in user. */
export const profileStore = createAccountValue<ProfileMe>({
  async read() {
    const result = await askProfileMe();
    if (!result.ok) return result;
    await noteAccountStands();
    return { ok: true, value: withSaved(result.value) };
  },
  guest: null,
  rereadAfterMs: 30_000,
});

export function liveProfileRow(): ProfileMe | null {
  return profileStore.get().value;
}

/** For followers outside of views. @public */
export function subscribeLiveProfile(listener: (row: ProfileMe | null) => void): () => void {
  return profileStore.subscribe(({ value }) => listener(value));
}

/** Null for a guest and until it is read. */
export function useLiveProfile(): ProfileMe | null {
  return useValue(profileStore).value;
}

/** For hosts that end before the app does. @public */
export const releaseLiveProfile = profileStore.release;

/** Shows a name and a bio everywhere as soon as they are saved. */
export function notifyProfileSaved(
  owner: WorkspaceBucket,
  displayName?: string,
  bio?: string,
): void {
  const fields = withoutNone({ displayName: displayName || null, bio });
  if (Object.keys(fields).length === 0 || !stillCurrentWorkspace(owner)) return;
  saved = { userId: sessionUserId(), fields: { ...savedFields(), ...fields } };
  profileStore.change((row) => ({ ...row, ...fields }));
  void profileStore.load(true);
}

function withSaved(row: ProfileMe): ProfileMe {
  const { displayName, bio } = savedFields();
  saved.fields = withoutNone({
    displayName: displayName === row.displayName ? null : displayName,
    bio: bio === (row.bio ?? '') ? null : bio,
  });
  return { ...row, ...saved.fields };
}

function savedFields(): SavedFields {
  return saved.userId === sessionUserId() ? saved.fields : {};
}
