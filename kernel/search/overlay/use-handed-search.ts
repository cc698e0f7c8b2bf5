import { useEffect, useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';
import {
  subscribeOverlayArrival,
  takeSearchQuery,
  takeSearchTab,
} from '@/kernel/surfaces/overlay/overlay-store';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';

interface Wanted {
  query: string;
  tab: SearchBucket;
}

const NOTHING: Wanted = { query: '', tab: 'favorite' };

/** What is searched for, and where. It stays while the search is closed, and others may hand over something new. */
export function useHandedSearch(visible: boolean) {
  const account = useSessionIdentityKey();
  const [wanted, setWanted] = useState(NOTHING);
  const [owner, setOwner] = useState(account);
  if (owner !== account) {
    setOwner(account);
    // A guest who signs in keeps the term.
    if (owner !== 'guest') setWanted(NOTHING);
  }

  useEffect(() => {
    if (!visible) return;
    const query = takeSearchQuery().trim();
    const tab = takeSearchTab();
    setWanted((now) => ({ query: query || now.query, tab: tab ?? now.tab }));
    return subscribeOverlayArrival((kind) => {
      if (kind !== 'search') return;
      const next = takeSearchQuery().trim();
      const nextTab = takeSearchTab();
      // If only a tab is given, it opens without a search term.
      if (next || nextTab) setWanted((now) => ({ query: next, tab: nextTab ?? now.tab }));
    });
  }, [visible]);

  return {
    ...wanted,
    setQuery: (query: string) => setWanted((now) => ({ ...now, query })),
    setTab: (tab: SearchBucket) => setWanted((now) => ({ ...now, tab })),
  };
}
