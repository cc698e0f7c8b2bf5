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
  /** Null while it is what the address named when the screen opened. */
  const [typed, setTyped] = useState<string | null>(null);
  const [term, setTerm] = useState<string | null>(null);
  const lane = useItemLane('q', readSearchTermParam, (named) => {
    setTyped(named ?? '');
    setTerm(named ?? '');
  });
  const query = typed ?? lane.parked ?? '';
  const search = term ?? lane.parked ?? '';

  function setSearch(text: string): void {
    const next = text.trim();
    if (next === search) return;
    setTerm(next);
    if (next) lane.mark(next);
    else lane.clear();
  }

  const apply = useEffectEvent(setSearch);
  useEffect(() => {
    const timer = setTimeout(() => apply(query), QUIET_MS);
    return () => clearTimeout(timer);
  }, [query]);

  return { query, search, setQuery: setTyped, setSearch };
}
