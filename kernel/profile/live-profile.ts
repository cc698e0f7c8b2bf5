import { askProfileMe, type ProfileMe } from '@/kernel/bff/profile';
import { createAccountValue } from '@/kernel/session/account-value';
import { useValue } from '@/kernel/signals/use-value';

/** What the server keeps of the signed-in user. */
export const profileStore = createAccountValue<ProfileMe>({
  read: askProfileMe,
  guest: null,
  rereadAfterMs: 30_000,
});

export function liveProfileRow(): ProfileMe | null {
  return profileStore.get().value;
}

export function subscribeLiveProfile(listener: (row: ProfileMe | null) => void): () => void {
  return profileStore.subscribe(({ value }) => listener(value));
}

/** Null for a guest and until it is read. */
export function useLiveProfile(): ProfileMe | null {
  return useValue(profileStore).value;
}

export const releaseLiveProfile = profileStore.release;
