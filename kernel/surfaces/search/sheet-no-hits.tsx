import type { ComponentProps } from 'react';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { NoHits } from '@/kernel/ui/empty/no-hits';
import type { RecentSearchLane } from './recent-lane';

interface SheetNoHitsProps extends Omit<ComponentProps<typeof NoHits>, 'onSearchAll'> {
  /** Remembers the term that is searched for everywhere. */
  lane?: RecentSearchLane;
  /** The user leaves the sheet for the search over everything. */
  onOpen: () => void;
}

/** A search of the list in a sheet found nothing. */
export function SheetNoHits({ lane, onOpen, ...rest }: SheetNoHitsProps) {
  return (
    <NoHits
      {...rest}
      onSearchAll={(term) => {
        void lane?.remember(term);
        closeThenOpen(onOpen, () => openSearch(term));
      }}
    />
  );
}
