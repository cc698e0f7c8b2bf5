/*
 * Holds the center's query and its bucket, which is kept per account, and notes search terms as
 * recent ones. A term arrives either by typing, through setQuery, or from outside through the
 * subscription.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useKeptChoice } from '@/kernel/nav/use-kept-choice';
import { subscribePublishCenterTerm } from '@/kernel/search/publish-term';
import { publishSearchLane } from '@/kernel/surfaces/search/lanes';
import { useRecentSearchTerms, useSearchHit } from '@/kernel/surfaces/search/use-recent-terms';
import { useLaterNote } from '@/kernel/ui/state/use-later-note';
import { keptPublishBucket, type PublishCenterBucket } from './lists';

/** What the user looks for in the center, or has the search over everything look for. */
export function useCenterSearch(account: string, hasHits: (term: string) => boolean | null) {
  const bucket = useKeptChoice<PublishCenterBucket>({
    lane: keptPublishBucket,
    usual: 'all',
    account,
  });
  const [query, setQuery] = useState('');
  const noteLater = useLaterNote(useRecentSearchTerms(publishSearchLane).note, hasHits);
  const noteHit = useSearchHit(publishSearchLane, query);

  // An outside term goes back to the bucket of everything, since a narrower one could hide its
  // hits. As an effect event it sees current values although the subscription is made only once.
  const take = useEffectEvent((term: string) => {
    bucket.choose('all');
    setQuery(term);
    noteLater(term);
  });
  useEffect(() => subscribePublishCenterTerm((term) => take(term)), []);

  return { query, setQuery, bucket: bucket.value, pickBucket: bucket.choose, noteHit };
}
