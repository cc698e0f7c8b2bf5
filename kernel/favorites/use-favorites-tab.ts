import { useEffect, useState } from 'react';
import { chromeFavoritesTab, noteFavoritesTab } from '@/kernel/surfaces/chrome/chrome-seeds';
import { subscribeChromeSeeds } from '@/kernel/surfaces/chrome/chrome-trail';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';

/** The tab that the sheet was opened with, also when that happens again while it is in front. */
export function useFavoritesTab(): [tab: SearchBucket, pick: (tab: SearchBucket) => void] {
  const [tab, setTab] = useState(() => chromeFavoritesTab() ?? 'favorite');
  useEffect(() => subscribeChromeSeeds(() => setTab((now) => chromeFavoritesTab() ?? now)), []);

  function pick(next: SearchBucket) {
    // Remembered for the way back, when another sheet opens above this one.
    noteFavoritesTab(next);
    setTab(next);
  }

  return [tab, pick];
}
