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

/** Whether a term has found anything, and is worth remembering. Null while, or because, nobody can tell. */
export function judgeTerm(text: string, { query, lanes, hasRows }: Search): boolean | null {
  const term = normalizeSearchQuery(text);
  if (term === null || term !== normalizeSearchQuery(query)) return null;
  // A lane keeps the hits of the last term until it has those of this one.
  const answers = lanes.filter(({ answered }) => answered === term);
  if (hasRows || answers.some(({ hits }) => hits.length > 0)) return true;
  return answers.length === lanes.length ? false : null;
}
