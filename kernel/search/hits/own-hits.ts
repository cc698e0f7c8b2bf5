import { useEffect, useState } from 'react';
import type { Publication } from '@/kernel/bff/publications/publication';
import { loadPublications, myPublications } from '@/kernel/creation/publish/publish-ledger';
import type { AccountState } from '@/kernel/session/account-value';
import { createCell, type Source } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { matchesWords } from '@/kernel/surfaces/search/match-words';
import { normalizeSearchQuery } from './search-query';
import type { HitPort } from './use-hit-lane';

type Known = AccountState<readonly Publication[]>;

const MOST_HITS = 12;
/** Stands in for the publications until the user searches, so that they are not read before. */
const UNASKED: Source<Known> = createCell<Known>({ value: null, reading: false, failure: null });

/** The user's own publications. They are read afresh with the first word after each opening of the search. */
export function useMineHits(query: string, round = 0): HitPort<Publication> {
  const term = normalizeSearchQuery(query);
  const [isAsked, setIsAsked] = useState(false);
  if (term !== null && !isAsked) setIsAsked(true);
  const { value, failure } = useValue(isAsked ? myPublications : UNASKED);

  useEffect(() => {
    // If they are not known yet, subscribing to them already reads them.
    if (isAsked && (myPublications.get().value !== null || round > 0)) void loadPublications();
  }, [isAsked, round]);

  return {
    hits: term !== null && value ? findMine(value, term) : [],
    loading: term !== null && value === null && failure === null,
    answered: value && term,
  };
}

/** What others can see comes first. */
export function findMine(known: readonly Publication[], term: string): readonly Publication[] {
  const found = known.filter(
    ({ status, title, summary = '' }) =>
      status !== 'withdrawn' && matchesWords(term, title, summary),
  );
  const isLive = ({ status }: Publication) => status === 'published';
  return [...found.filter(isLive), ...found.filter((row) => !isLive(row))].slice(0, MOST_HITS);
}
