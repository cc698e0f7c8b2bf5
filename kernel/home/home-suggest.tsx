import { useEffect, useState } from 'react';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { AppSuggest } from '@/kernel/ui/search/app-suggest';
import { restoreHomeFeed } from './kept-rows';

interface HomeSuggestProps {
  items: readonly string[];
  refreshing: boolean;
}

/** New suggestions wait until the user looks away or asks for them: those in view would move under the finger. */
export function HomeSuggest({ items, refreshing }: HomeSuggestProps) {
  const [shown, setShown] = useState(items);
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => void restoreHomeFeed().then(() => setIsRestored(true)), []);

  const mayChange = !useIsInFront() || refreshing || !isRestored;
  if (mayChange && shown !== items) setShown(items);
  return <AppSuggest bleed items={shown} onPress={(text) => openSearch(text)} />;
}
