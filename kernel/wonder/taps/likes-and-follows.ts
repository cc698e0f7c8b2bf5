import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { createIdSetStore, type IdSet } from '@/kernel/workspace/id-set-store';

/** The comments that the user likes, and the makers whom they follow. */
const likes = createIdSetStore('orvanta.wonder.likes');
const follows = createIdSetStore('orvanta.wonder.follows');

export const loadWonderLikes: () => Promise<IdSet> = likes.load;
export const setWonderLike = likes.set;
export const subscribeWonderLikes = likes.subscribe;

export const loadWonderFollows: () => Promise<IdSet> = follows.load;
export const setWonderFollow = follows.set;
export const subscribeWonderFollows = follows.subscribe;

export async function countWonderTaps(): Promise<number> {
  const sets = await Promise.all([likes.load(), follows.load()]);
  return sets.reduce((count, ids) => count + Object.keys(ids).length, 0);
}

/**
 * Removes all likes and follows. `returning` counts those that the device could not delete: they come back at the next
 * start.
 */
export async function clearWonderTapsIn(bucket: WorkspaceBucket) {
  const counts = { cleared: 0, returning: 0 };
  for (const { landing, ids } of await Promise.all([
    likes.clearIn(bucket),
    follows.clearIn(bucket),
  ])) {
    counts[landing === 'kept' ? 'cleared' : 'returning'] += ids;
  }
  return counts;
}
