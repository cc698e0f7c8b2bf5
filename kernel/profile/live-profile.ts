import { useSyncExternalStore } from 'react';
import { fetchProfileMe, type ProfileMe } from '@/kernel/bff/profile';
import { subscribeAccountLeaving } from '@/kernel/session/account-leaving';
import { sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession, subscribeAccountChange } from '@/kernel/session/session-store';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';

const REREAD_AFTER_MS = 30_000;

const changes = createBroadcast<ProfileMe | null>();
let row: ProfileMe | null = null;

export function liveProfileRow(): ProfileMe | null {
  return row;
}

export function subscribeLiveProfile(listener: (row: ProfileMe | null) => void): () => void {
  const unsubscribe = changes.subscribe(listener);
  follow();
  return unsubscribe;
}

/** What the server keeps of the signed-in user; null for a guest and until it is read. */
export function useLiveProfile(): ProfileMe | null {
  return useSyncExternalStore(subscribeLiveProfile, liveProfileRow);
}

export function releaseLiveProfile(): void {
  publish(null);
}

const follow = createOnce(() => {
  subscribeAccountLeaving(releaseLiveProfile);
  subscribeAccountChange(() => {
    releaseLiveProfile();
    void reload(true);
  });
  subscribeForegroundReturn((awayMs) => {
    if (awayMs >= REREAD_AFTER_MS) void reload(true);
  });
  void reload();
});

const reload = createSingleFlight(async () => {
  const identity = sessionIdentityKey(readSession());
  const read = await fetchProfileMe();
  if (read && identity === sessionIdentityKey(readSession())) publish(read);
});

function publish(next: ProfileMe | null): void {
  if (next === row) return;
  row = next;
  changes.emit(row);
}
