import { askProfileMe, type ProfileMe } from '@/kernel/bff/profile';
import { withoutNone } from '@/kernel/net/fields';
import { createAccountValue } from '@/kernel/session/account-value';
import { sessionUserId } from '@/kernel/session/session-store';
import { useValue } from '@/kernel/signals/use-value';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { noteAccountStands } from './account/unanswered-deletion';

type SavedFields = Partial<Pick<ProfileMe, 'displayName' | 'bio'>>;

/** What was saved here. It holds as long as the server still tells the old. */
let saved: { userId: string | null; fields: SavedFields } = { userId: null, fields: {} };
/** What the server told last. */
let told: SavedFields = {};

/** What the server keeps of the signed-in user. */
export const profileStore = createAccountValue<ProfileMe>({
  async read() {
    const bucket = workspaceCacheBucket();
    const result = await askProfileMe();
    if (!result.ok) return result;
    void noteAccountStands(bucket);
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
  if (!stillCurrentWorkspace(owner)) return;
  const row = liveProfileRow();
  const fields = withoutNone({
    displayName: displayName === row?.displayName ? null : displayName || null,
    bio,
  });
  if (Object.keys(fields).length === 0) return;
  saved = { userId: sessionUserId(), fields: { ...savedFields(), ...fields } };
  profileStore.change((row) => ({ ...row, ...fields }));
  void profileStore.load(true);
}

function withSaved(row: ProfileMe): ProfileMe {
  const { displayName, bio } = savedFields();
  saved.fields = withoutNone({
    displayName: row.displayName === told.displayName ? displayName : null,
    bio: row.bio === told.bio ? bio : null,
  });
  told = row;
  return { ...row, ...saved.fields };
}

function savedFields(): SavedFields {
  return saved.userId === sessionUserId() ? saved.fields : {};
}
