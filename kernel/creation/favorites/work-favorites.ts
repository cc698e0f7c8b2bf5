import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

interface DroppedStar {
  /** True when the star could not be removed. */
  starred: boolean;
  /** Where it stood in the list; -1 when nothing was taken off. */
  at: number;
}

const MOST_STARS = 200;

/** The jobs whose works the user has starred, the latest first. */
export const workFavorites = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.create.work-favs',
  empty: [],
  parse: (stored) =>
    Array.isArray(stored) ? stored.filter((id) => typeof id === 'string' && id !== '') : null,
  merge: (account, guest) => [...new Set([...guest, ...account])].slice(0, MOST_STARS),
  kind: 'mark',
});

/** For readers outside of views. @public */
export const listFavoredWorkIds = workFavorites.load;

/** Whether it is starred afterwards. */
export async function toggleWorkFavorite(jobId: string): Promise<boolean> {
  const id = jobId.trim();
  if (!id) return false;
  let was = false;
  const changed = await changeHere((ids) => {
    was = ids.includes(id);
    return was ? ids.filter((other) => other !== id) : [id, ...ids].slice(0, MOST_STARS);
  });
  return changed ? !was : was;
}

export async function dropWorkFavorite(jobId: string): Promise<DroppedStar> {
  const id = jobId.trim();
  if (!id) return { starred: false, at: -1 };
  let at: number | null = null;
  await changeHere((ids) => {
    at = ids.indexOf(id);
    return at < 0 ? null : ids.filter((other) => other !== id);
  });
  return { starred: at === null, at: at ?? -1 };
}

/** Puts the star back where it was. Whether it is there afterwards. */
export async function restoreWorkFavorite(jobId: string, at: number): Promise<boolean> {
  const id = jobId.trim();
  if (!id || at < 0) return false;
  let isThere = false;
  const changed = await changeHere((ids) => {
    isThere = ids.includes(id);
    return isThere ? null : [...ids.slice(0, at), id, ...ids.slice(at)].slice(0, MOST_STARS);
  });
  return isThere || (changed?.includes(id) ?? false);
}

/** Changes the stars, unless another account has signed in since the user pressed. */
function changeHere(
  update: (ids: readonly string[]) => readonly string[] | null,
): Promise<readonly string[] | null> {
  const bucket = workspaceCacheBucket();
  return workFavorites.change((ids) => (stillCurrentWorkspace(bucket) ? update(ids) : null));
}
