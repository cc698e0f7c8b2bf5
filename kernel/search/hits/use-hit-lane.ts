import { useEffect, useState } from 'react';
import { normalizeSearchQuery } from './search-query';

/** What one lane of the search has found. */
export interface HitPort<Hit> {
  /** Those of the last term stay while the next one is looked for. */
  hits: readonly Hit[];
  loading: boolean;
  /** The term that the hits answer; null while there is none, and after a failure. */
  answered: string | null;
}

const QUIET_MS = 240;
const NOTHING = { term: null, hits: [], failed: false };

interface Answer<Hit> {
  term: string | null;
  hits: readonly Hit[];
  failed: boolean;
}

/**
 * Asks for the hits of a term when the typing pauses. `ask` gives null when nobody could tell, and is the same
 * function at each draw. With another `round` it is asked again.
 */
export function useHitLane<Hit>(
  query: string,
  ask: (term: string) => Promise<readonly Hit[] | null>,
  round = 0,
): HitPort<Hit> {
  const term = normalizeSearchQuery(query);
  const [answer, setAnswer] = useState<Answer<Hit>>(NOTHING);
  const [asked, setAsked] = useState(round);
  // When the field was emptied, the old hits are removed.
  if ((term === null || asked !== round) && answer !== NOTHING) setAnswer(NOTHING);
  if (asked !== round) setAsked(round);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another round asks the same again.
  useEffect(() => {
    if (term === null) return;
    let isNewest = true;
    const timer = setTimeout(async () => {
      const hits = await ask(term).catch(() => null);
      if (isNewest) setAnswer({ term, hits: hits ?? [], failed: hits === null });
    }, QUIET_MS);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [term, ask, round]);

  return {
    hits: answer.hits,
    loading: term !== null && answer.term !== term,
    answered: answer.failed ? null : answer.term,
  };
}
