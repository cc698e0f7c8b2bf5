import { useEffect, useRef } from 'react';
import { useValue } from '@/kernel/signals/use-value';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { LaneOutcome, RecentSearchLane } from './recent-lane';

const NO_TERMS: readonly string[] = [];

/** The terms of a lane, and what a screen does with them. */
export function useRecentSearchTerms(lane: RecentSearchLane) {
  /** Whose terms were cleared last: nobody else gets them back. */
  const clearedIn = useRef<string | null>(null);
  return {
    terms: useValue(lane) ?? NO_TERMS,
    keep: lane.remember,
    drop: lane.forget,
    /** Remembers a term that found something, and forgets one that doesn't. */
    note(term: string, found: boolean): void {
      if (term.trim()) void (found ? lane.remember(term) : lane.forget(term));
    },
    clear(): Promise<LaneOutcome> {
      clearedIn.current = workspaceCacheBucket();
      return lane.clear();
    },
    async restore(terms: readonly string[]): Promise<LaneOutcome> {
      const bucket = clearedIn.current;
      if (bucket !== null && !stillCurrentWorkspace(bucket)) {
        return { landing: 'missed', terms: null };
      }
      return lane.restore(terms);
    },
  };
}

/** For who opens a hit: its term is worth remembering. The same function for the life of the screen. */
export function useSearchHit(lane: RecentSearchLane, term: string): () => void {
  const latest = useRef(term);
  useEffect(() => {
    latest.current = term;
  });
  const note = useRef(() => {
    if (latest.current.trim()) void lane.remember(latest.current);
  });
  return () => note.current();
}
