import { useState } from 'react';
import { useAddressLane } from '@/kernel/nav/use-address-lane';
import {
  keepMarketScope,
  type MarketScope,
  readMarketScopeParam,
} from '@/kernel/surfaces/links/market-links';

/** The shelf that is open, as the address names it. */
export function useMarketScopeLane() {
  /** Null while it is the one with which the screen has opened. */
  const [moved, setMoved] = useState<MarketScope | null>(null);
  const lane = useAddressLane('scope', readMarketScopeParam, setMoved);
  return {
    scope: moved ?? lane.parked ?? 'featured',
    moveScope(next: MarketScope): void {
      setMoved(next);
      lane.mark(next);
      keepMarketScope(next);
    },
  };
}
