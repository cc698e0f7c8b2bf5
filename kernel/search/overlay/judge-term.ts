import { normalizeSearchQuery } from '@/kernel/search/hits/search-query';
import type { HitPort } from '@/kernel/search/hits/use-hit-lane';

type Port = Pick<HitPort<unknown>, 'hits' | 'answered'>;

interface Search {
  /** What stands in the field. */
  query: string;
  lanes: readonly Port[];
  /** The tab in front has something for the words. */
  hasRows: boolean;
}

/** Whether a term has found anything, and should be kept in the history. Null when that is not known. */
export function judgeTerm(text: string, { query, lanes, hasRows }: Search): boolean | null {
  const term = normalizeSearchQuery(text);
  if (term === null || term !== normalizeSearchQuery(query)) return null;
  // A group may still show the hits of the last term. Those don't count.
  const answers = lanes.filter(({ answered }) => answered === term);
  if (hasRows || answers.some(({ hits }) => hits.length > 0)) return true;
  return answers.length === lanes.length ? false : null;
}
