import { overlayPacks, overlayPlans } from '@/kernel/bff/pay-catalog/catalog-overlay';
import { fetchPayCatalog } from '@/kernel/bff/pay-catalog/fetch-pay-catalog';
import { MEMBERSHIP_PLANS, POWER_CREDIT_PACKS } from '@/kernel/bff/pay-catalog/packs-and-plans';
import type { PayCatalog } from '@/kernel/bff/pay-catalog/parse-pay-catalog';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createSingleFlight } from '@/kernel/signals/single-flight';

const catalog = createCell<PayCatalog>({
  packs: POWER_CREDIT_PACKS,
  plans: MEMBERSHIP_PLANS,
  channels: [],
});

/** What can be bought, and by which channels: the built-in products until the server has named its own. */
export const payCatalog: Source<PayCatalog> = catalog;

const hydrate = createSingleFlight(async () => {
  const told = await fetchPayCatalog();
  if (!told) return;
  const { packs, plans, channels } = told;
  catalog.set({ packs: overlayPacks(packs), plans: overlayPlans(plans), channels });
});

/** Ends without failing; who calls while it runs joins it. */
export function hydratePayCatalog(): Promise<void> {
  return hydrate();
}
