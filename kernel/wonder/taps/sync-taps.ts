import { postWonderCommentLike, postWonderFollow } from '@/kernel/bff/wonderland/wonderland';
import { createKeyLine } from '@/kernel/signals/key-line';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { IdSet } from '@/kernel/workspace/id-set-store';
import { setWonderFollow, setWonderLike } from './likes-and-follows';

/** The set as it is then, or null when it has not taken the change: then the server isn't told either. */
export type SyncTap = (id: string, on: boolean) => Promise<IdSet | null>;

/** What counts is the device's set: a server that can't be reached changes nothing in it. */
export const syncWonderLike = createSync(setWonderLike, postWonderCommentLike);
export const syncWonderFollow = createSync(setWonderFollow, postWonderFollow);

function createSync(
  keep: (id: string, on: boolean) => Promise<IdSet>,
  post: (id: string, on: boolean) => Promise<boolean>,
): SyncTap {
  // A quick "Undo" must not reach the server before what it undoes.
  const posts = createKeyLine();
  return async (id, on) => {
    const bucket = workspaceCacheBucket();
    const ids = await keep(id, on);
    const isTaken = Object.hasOwn(ids, id.trim()) === on && stillCurrentWorkspace(bucket);
    if (!isTaken) return null;
    // One that waits for another must not go out in the name of the next account.
    void posts(id, async () => stillCurrentWorkspace(bucket) && post(id, on));
    return ids;
  };
}
