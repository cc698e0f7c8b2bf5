/*
 * Sorts jobs into running, failed and done, and counts the tabs from that.
 */
import { isJobInFlight, isJobLost } from '@/kernel/bff/creation/creation-job';
import { createKeptLane } from '@/kernel/nav/kept-lane';

const BUCKETS = ['all', 'running', 'done', 'failed'] as const;

/** Part of the history, by how its works stand. */
export type CreateHistoryBucket = (typeof BUCKETS)[number];

export interface CreateHistoryTab {
  id: CreateHistoryBucket;
  count: number;
}

type Standing = { status: string };

export const keptHistoryBucket = createKeptLane('orvanta.create.history-bucket', (text) => {
  const id = text.trim();
  // A stored text that names no bucket gives null instead of an unknown tab.
  return BUCKETS.find((bucket) => bucket === id) ?? null;
});

export function isInBucket(row: Standing, bucket: CreateHistoryBucket): boolean {
  return bucket === 'all' || bucket === bucketOf(row);
}

/** The parts that have something, if there is more than one. */
export function createHistoryTabs(rows: readonly Standing[]): CreateHistoryTab[] {
  const tabs = BUCKETS.map((id) => ({
    id,
    count: rows.filter((row) => isInBucket(row, id)).length,
  })).filter(({ count }) => count > 0);
  // `all` is one of the tabs, so two of them mean that the works all stand alike: three running
  // ones give all 3 and running 3, and no tabs are shown.
  return tabs.length > 2 ? tabs : [];
}

function bucketOf(row: Standing): CreateHistoryBucket {
  if (isJobInFlight(row)) return 'running';
  return isJobLost(row) ? 'failed' : 'done';
}
