/*
 * Declares the recent-search lanes and handles them as a group: clearing, counting and listening.
 * Clearing works on the lanes in parallel and sorts their terms by how each lane's clearing
 * landed. One way clears for the current account and checks that it is still the same; the other
 * is told which bucket to clear.
 */
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { createRecentSearchLane, type RecentSearchLane } from './recent-lane';

export const marketSearchLane = createRecentSearchLane('orvanta.market.recent-search');
export const createSearchLane = createRecentSearchLane('orvanta.create.recent-search');
export const publishSearchLane = createRecentSearchLane('orvanta.publish.recent-search');
export const favoritesSearchLane = createRecentSearchLane('orvanta.favorites.recent-search');
export const exploreSearchLane = createRecentSearchLane('orvanta.explore.recent-search');
export const inboxSearchLane = createRecentSearchLane('orvanta.inbox.recent-search');
export const todayNotesSearchLane = createRecentSearchLane('orvanta.today-notes.recent-search');
export const todayTasksSearchLane = createRecentSearchLane('orvanta.today-tasks.recent-search');
export const createDraftSearchLane = createRecentSearchLane('orvanta.create-draft.recent-search');

/**
 * A lane has to stand in this list to be cleared, counted and listened to with the others.
 */
export const ALL_SEARCH_LANES: readonly RecentSearchLane[] = [
  marketSearchLane,
  createSearchLane,
  publishSearchLane,
  favoritesSearchLane,
  exploreSearchLane,
  inboxSearchLane,
  todayNotesSearchLane,
  todayTasksSearchLane,
  createDraftSearchLane,
];

/** Counts terms: those that are gone, those that may be back after a restart, those of an account that has left. */
export async function clearAllSearchLanes() {
  const counts = { cleared: 0, missed: 0, returning: 0 };
  const fields = { kept: 'cleared', session: 'returning', missed: 'missed' } as const;
  // Taken before the first wait, so that each lane is checked against the account that the call
  // began with.
  const bucket = workspaceCacheBucket();
  await Promise.all(
    ALL_SEARCH_LANES.map(async (lane) => {
      // Read before clearing, because the count is needed afterwards. Four terms whose clearing
      // lands as "session" add 4 to "returning".
      const { length } = await lane.load();
      // The account may have changed while the terms were read.
      const isTheirs = stillCurrentWorkspace(bucket);
      // If the account has changed, the lane is left alone and its terms count as missed.
      const landing = isTheirs ? (await lane.clear()).landing : 'missed';
      counts[fields[landing]] += length;
    }),
  );
  return counts;
}

export async function clearSearchLanesIn(bucket: WorkspaceBucket) {
  const counts = { cleared: 0, returning: 0 };
  await Promise.all(
    ALL_SEARCH_LANES.map(async (lane) => {
      // The bucket is named outright, so no check of the current account is needed, and the lane
      // itself tells how many terms it dropped.
      const { landing, terms } = await lane.clearIn(bucket);
      counts[landing === 'kept' ? 'cleared' : 'returning'] += terms;
    }),
  );
  return counts;
}

export async function countSearchTerms(): Promise<number> {
  const lanes = await Promise.all(ALL_SEARCH_LANES.map((lane) => lane.load()));
  return lanes.reduce((count, { length }) => count + length, 0);
}

/** Hears only changes: a lane tells each new listener its present terms, which is no change. */
export function subscribeSearchLanes(listener: () => void): () => void {
  const ends = ALL_SEARCH_LANES.map((lane) => {
    // Null while the lane has no terms to give yet; the first telling then only fills this in.
    // Later ones are compared by identity, so the same array told again is no news.
    let known = lane.get();
    return lane.subscribe((terms) => {
      const isFirst = known === null;
      const isNews = !isFirst && known !== terms;
      known = terms;
      if (isNews) listener();
    });
  });
  return () => {
    for (const end of ends) end();
  };
}
