import { askProfileMe, type ProfileMe } from '@/kernel/bff/profile';
import { createAccountValue } from '@/kernel/session/account-value';
import { sessionUserId } from '@/kernel/session/session-store';
import { useValue } from '@/kernel/signals/use-value';
import { stillCurrentWorkspace, type WorkspaceBucket } from '@/kernel/workspace/bucket';

/** A name that was saved here. It holds until the server tells the same one: for a while it may still tell the old. */
let savedName: { userId: string | null; displayName: string } | null = null;

/** What the server keeps of the signed-in user. */
export const profileStore = createAccountValue<ProfileMe>({
  async read() {
    const result = await askProfileMe();
    return result.ok ? { ok: true, value: withSavedName(result.value) } : result;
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

/** Shows a name everywhere as soon as it is saved. */
export function notifyProfileSaved(owner: WorkspaceBucket, displayName: string): void {
  if (!displayName || !stillCurrentWorkspace(owner)) return;
  savedName = { userId: sessionUserId(), displayName };
  profileStore.change((row) => ({ ...row, displayName }));
  void profileStore.load(true);
}

function withSavedName(row: ProfileMe): ProfileMe {
  if (savedName?.userId !== sessionUserId()) savedName = null;
  if (savedName?.displayName === row.displayName) savedName = null;
  return savedName ? { ...row, displayName: savedName.displayName } : row;
}
