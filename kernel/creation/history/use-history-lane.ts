/*
 * Holds the chosen bucket and the search text of the history for one account, and takes in words
 * handed over from elsewhere.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useKeptChoice } from '@/kernel/nav/use-kept-choice';
import { type CreateHistoryBucket, keptHistoryBucket } from './buckets';
import { subscribeCreateHistoryTerm } from './search-word';

interface HistoryLaneOptions {
  account: string;
  /** Hears of a word that somebody else has the history search for. */
  onHandedWord: (word: string) => void;
}

/** What the user looks for in the history. */
export function useCreateHistoryLane({ account, onHandedWord }: HistoryLaneOptions) {
  const bucket = useKeptChoice<CreateHistoryBucket>({
    lane: keptHistoryBucket,
    usual: 'all',
    account,
  });
  const [query, setQuery] = useState('');
  const [searchedBy, setSearchedBy] = useState(account);
  // Setting state while rendering makes React render again at once, so the former account's search
  // never reaches the screen.
  if (searchedBy !== account) {
    setSearchedBy(account);
    setQuery('');
  }

  const take = useEffectEvent((word: string) => {
    // A narrower bucket could leave out rows that match the word.
    bucket.show('all');
    setQuery(word);
    onHandedWord(word);
  });
  // Subscribes once; the effect event still sees the latest `onHandedWord`.
  useEffect(() => subscribeCreateHistoryTerm((word) => take(word)), []);

  return { bucket: bucket.value, moveBucket: bucket.choose, query, setQuery };
}
