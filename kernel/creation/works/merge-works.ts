import { asTime } from '@/kernel/net/values';
import type { CreationWork } from './creation-work';
import { extractWorkFingerprint } from './work-fingerprint';

/** From what says least of a work to what says most. */
const STATUSES = ['cancelled', 'failed', 'queued', 'running', 'completed'];

/** Each work once, where it first stood. */
export function deduplicateAndMergeWorks(works: readonly CreationWork[]): CreationWork[] {
  const known = new Map<string, CreationWork>();
  for (const work of works) {
    const fingerprint = extractWorkFingerprint(work);
    const other = known.get(fingerprint);
    known.set(fingerprint, other ? mergeWorkInPlace(other, work) : work);
  }
  return [...known.values()];
}

/**
 * Merges two versions of a work. The one that is further along wins, or else the newer one. Missing fields come from
 * the other.
 */
export function mergeWorkInPlace(existing: CreationWork, incoming: CreationWork): CreationWork {
  const lead = rankOf(incoming) - rankOf(existing) || timeOf(incoming) - timeOf(existing);
  const [winner, loser] = lead >= 0 ? [incoming, existing] : [existing, incoming];
  const isNewer = timeOf(incoming) > timeOf(existing);
  return {
    ...loser,
    ...winner,
    createdAt: (isNewer ? incoming : existing).createdAt,
    thumbUrl: winner.thumbUrl || loser.thumbUrl,
    progress: winner.status === 'completed' ? 100 : Math.max(winner.progress, loser.progress),
  };
}

export function newestWorksFirst(works: readonly CreationWork[]): CreationWork[] {
  return [...works].sort((one, other) => timeOf(other) - timeOf(one));
}

function rankOf({ status }: CreationWork): number {
  return Math.max(STATUSES.indexOf(status), 0);
}

function timeOf({ createdAt }: CreationWork): number {
  return asTime(createdAt) ?? 0;
}
