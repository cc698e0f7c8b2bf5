import { isSessionSettled, isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';

/** Names whose data it is: the last part of every storage key that belongs to one workspace. */
export type WorkspaceBucket = string;

export const GUEST_BUCKET: WorkspaceBucket = 'guest';

const USER_PART_MAX = 80;

/** The bucket of the present session. Take it before waiting, and test it afterwards. */
export function workspaceCacheBucket(): WorkspaceBucket {
  return bucketOfUser(sessionUserId());
}

export function bucketOfUser(userId: string | null | undefined): WorkspaceBucket {
  const id = userId?.trim();
  if (!id) return GUEST_BUCKET;
  return `u.${id.replace(/[^A-Za-z0-9._-]/g, '_').slice(0, USER_PART_MAX)}`;
}

/** As `workspaceCacheBucket`, but at the start of the app it waits until the stored session has been read. */
export async function settledWorkspaceBucket(): Promise<WorkspaceBucket> {
  if (!isSessionSettled()) await isSignedInSettled();
  return workspaceCacheBucket();
}

/** A task whose bucket is no longer current drops its result. */
export function stillCurrentWorkspace(bucket: WorkspaceBucket): boolean {
  return bucket === workspaceCacheBucket();
}

/** Work begun by a guest may be finished under the account that took over the guest's data. */
export function stillSameHand(bucket: WorkspaceBucket): boolean {
  return bucket === GUEST_BUCKET || stillCurrentWorkspace(bucket);
}

/** The action, made to do nothing once the account has changed: for every "Undo" that outlives its screen. */
export function inThisWorkspace<Args extends unknown[]>(
  action: (...args: Args) => void,
): (...args: Args) => void {
  const bucket = workspaceCacheBucket();
  return (...args) => {
    if (stillCurrentWorkspace(bucket)) action(...args);
  };
}

/** Ids of notes and to-dos that live on this device only. */
export function isLocalWorkspaceDraftId(id: string): boolean {
  return id.startsWith('note_') || id.startsWith('todo-');
}
