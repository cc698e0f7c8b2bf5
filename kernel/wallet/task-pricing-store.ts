import {
  fetchEconomicConfigs,
  fetchPlatformNaming,
  fetchTaskPricing,
} from '@/kernel/bff/credits/task-pricing';
import { createCell } from '@/kernel/signals/cell';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { BUILT_IN_PRICES, readPricing } from './task-pricing';

const pricing = createCell(readPricing(BUILT_IN_PRICES));

const hydrate = createSingleFlight(async () => {
  const [items, naming, settings] = await Promise.all([
    fetchTaskPricing(),
    fetchPlatformNaming(),
    fetchEconomicConfigs(),
  ]);
  await keepSettings(settings);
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

/**
 * Hands the server's settings to their store. Its code comes with all built-in settings, which the start has no use
 * for, so it is fetched here.
 */
async function keepSettings(settings: unknown[] | null): Promise<void> {
  if (settings === null) return;
  try {
    const { economicConfigStore } = await import('./economy/config-store');
    economicConfigStore.applyRemoteConfigs(settings);
  } catch {
    // The store's script couldn't be fetched. The built-in settings hold until the balance is read again.
  }
}

/** What one use of each task costs, and what the credits are called. Read again with each balance. */
export const pricingStore = {
  get: pricing.get,
  getState: pricing.get,
  subscribe: pricing.subscribe,
  /** Ends without failing; who calls while it runs joins it. */
  hydrate: () => hydrate(),
  getEnforcedCostPerUse: (taskType: string) => pricing.get().getEnforcedCostPerUse(taskType),
};
