import { useState } from 'react';
import { useAddressLane } from '@/kernel/nav/use-address-lane';
import {
  keepMarketScope,
  type MarketScope,
  readMarketScopeParam,
} from '@/kernel/surfaces/links/market-links';

/** The shelf that is open, as the address names it. */
export function useMarketScopeLane() {
  const lane = useAddressLane('scope', readMarketScopeParam, (named) => setScope(named));
  const [scope, setScope] = useState<MarketScope>(lane.parked ?? 'featured');
  return {
    scope,
    moveScope(next: MarketScope): void {
      setScope(next);
      lane.mark(next);
      keepMarketScope(next);
    },
  };
}
