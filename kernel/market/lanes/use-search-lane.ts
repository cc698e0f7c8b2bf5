import { useEffect, useEffectEvent, useState } from 'react';
import { readSearchTermParam } from '@/kernel/nav/search-term';
import { useItemLane } from '@/kernel/nav/use-item-lane';

const QUIET_MS = 260;

export interface MarketSearchLane {
  /** What stands in the field. */
  query: string;
  /** What the shelf is searched for. */
  search: string;
  setQuery: (text: string) => void;
  /** Searches at once, without waiting for the end of typing. */
  setSearch: (text: string) => void;
}

/** The search in the shelf. It follows the field when the typing pauses, and the address follows it. */
export function useMarketSearchLane(): MarketSearchLane {
  const lane = useItemLane('q', readSearchTermParam, (named) => {
    setQuery(named ?? '');
    setTerm(named ?? '');
  });
  const [query, setQuery] = useState(lane.parked ?? '');
  const [search, setTerm] = useState(lane.parked ?? '');

  const apply = useEffectEvent((text: string) => setSearch(text));
  useEffect(() => {
    const timer = setTimeout(() => apply(query), QUIET_MS);
    return () => clearTimeout(timer);
  }, [query]);

  function setSearch(text: string): void {
    const term = text.trim();
    if (term === search) return;
    setTerm(term);
    if (term) lane.mark(term);
    else lane.clear();
  }

  return { query, search, setQuery, setSearch };
}
