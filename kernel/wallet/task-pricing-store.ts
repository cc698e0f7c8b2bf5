import {
  fetchEconomicConfigs,
  fetchPlatformNaming,
  fetchTaskPricing,
} from '@/kernel/bff/credits/task-pricing';
import { createCell } from '@/kernel/signals/cell';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { economicConfigStore } from './economy/config-store';
import { BUILT_IN_PRICES, readPricing } from './task-pricing';

const pricing = createCell(readPricing(BUILT_IN_PRICES));

const hydrate = createSingleFlight(async () => {
  const [items, naming, settings] = await Promise.all([
    fetchTaskPricing(),
    fetchPlatformNaming(),
    fetchEconomicConfigs(),
  ]);
  economicConfigStore.applyRemoteConfigs(settings);
  if (items || naming) {
    const held = pricing.get();
    pricing.set(
      readPricing({
        items: items ?? held.items,
        naming: naming ?? held.naming,
        source: 'loaded',
      }),
    );
  }
});

/** What one use of each task costs, and what the credits are called. Read again with each balance. */
export const pricingStore = {
  get: pricing.get,
  getState: pricing.get,
  subscribe: pricing.subscribe,
  /** Ends without failing; who calls while it runs joins it. */
  hydrate: () => hydrate(),
  getEnforcedCostPerUse: (taskType: string) => pricing.get().getEnforcedCostPerUse(taskType),
};
