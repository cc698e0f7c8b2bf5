import type { OwnPublication } from '@/kernel/creation/publish/own-publications';
import { createKeptLane } from '@/kernel/nav/kept-lane';
import { matchesWords } from '@/kernel/surfaces/search/match-words';

type Publications = readonly OwnPublication[];

const BUCKETS = ['all', 'queued', 'live', 'shelved'] as const;

/** Part of what one has published: what others can't see yet, what they can, and what was taken down. */
export type PublishCenterBucket = (typeof BUCKETS)[number];

export interface PublishCenterTab {
  id: PublishCenterBucket;
  count: number;
}

export interface PublishCenterAsk {
  /** What the user wants to see; it may have nothing just now. */
  bucket: PublishCenterBucket;
  needle: string;
  rows: Publications;
}

export interface PublishCenterLists {
  /** The number of all works, whatever the user searches for. */
  size: number;
  queuedCount: number;
  /** The parts that have something, if there is more than one. */
  tabs: readonly PublishCenterTab[];
  bucket: PublishCenterBucket;
  listed: Publications;
  /** The first of what was taken down, below what is listed. */
  aside: Publications;
  /** How many more there are of those. */
  folded: number;
}

const MOST_ASIDE = 6;

export const keptPublishBucket = createKeptLane('orvanta.publish.bucket', (text) => {
  const id = text.trim();
  return BUCKETS.find((bucket) => bucket === id) ?? null;
});

export function publishCenterLists(ask: PublishCenterAsk): PublishCenterLists {
  const { needle, rows } = ask;
  const out = rows.filter(({ status }) => status !== 'withdrawn');
  const down = takenDown(rows);
  const isHit = ({ title, summary = '' }: OwnPublication) => matchesWords(needle, title, summary);

  const queued = out.filter((row) => row.status === 'pending' && isHit(row));
  const live = out.filter((row) => row.status === 'published' && isHit(row));
  const shelved = down.filter(isHit);
  const all = [...queued, ...live];
  const lists = { all, queued, live, shelved };

  const counts = { ...lists, all: [...all, ...shelved] };
  const filled = BUCKETS.map((id) => ({ id, count: counts[id].length })).filter(
    ({ id, count }) => id === 'all' || count > 0,
  );
  const tabs = filled.length > 2 ? filled : [];
  const chosen = tabs.some(({ id }) => id === ask.bucket) ? ask.bucket : 'all';
  // If there are only withdrawn works, they become the main list.
  const bucket = chosen === 'all' && all.length === 0 && shelved.length > 0 ? 'shelved' : chosen;
  const below = bucket === 'all' ? shelved : [];
  return {
    size: out.length + down.length,
    queuedCount: queued.length,
    tabs,
    bucket,
    listed: lists[bucket],
    aside: below.slice(0, MOST_ASIDE),
    folded: Math.max(below.length - MOST_ASIDE, 0),
  };
}

/**
 * The withdrawn works that can be published again, without duplicates, and first those that were just taken down. Works
 * that are public again are left out, and so are those whose job is gone.
 */
function takenDown(rows: Publications): Publications {
  const isDown = ({ status }: OwnPublication) => status === 'withdrawn';
  const jobs = new Set(rows.filter((row) => !isDown(row)).map(({ jobId }) => jobId));
  const down = rows.filter(isDown).sort((a, b) => (b.changedAt ?? 0) - (a.changedAt ?? 0));
  return down.filter(({ jobId }) => {
    if (!jobId || jobs.has(jobId)) return false;
    jobs.add(jobId);
    return true;
  });
}
