import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { formatPrice, quotedPrice } from '@/kernel/i18n/currency-quote';

/** In both list prices: the yuan decide, whatever currency is shown. */
interface Saving {
  priceCny: number;
  priceUsd: number;
}

type Plans = readonly MembershipPlan[];

const MONTHS = 12;
/** Below it a percentage is nothing to boast of. */
const LEAST_PERCENT = 10;

/** What a year in one payment saves against twelve months: "US$19.8". */
export function yearlySaving(plan: MembershipPlan, plans: Plans, currency: string): string | null {
  const saving = savingOf(plan, plans);
  return saving && formatPrice(saving, currency).display;
}

/** The most that any of these plans saves. */
export function bestYearlySaving(plans: Plans, currency: string): string | null {
  let best: Saving | null = null;
  for (const plan of plans) {
    const saving = savingOf(plan, plans);
    if (saving && (!best || saving.priceCny > best.priceCny)) best = saving;
  }
  return best && formatPrice(best, currency).display;
}

/** In the currency that is shown, so that it fits the prices beside it. */
export function yearlySavingPercent(
  plan: MembershipPlan,
  plans: Plans,
  currency: string,
): number | null {
  const monthly = monthlyOf(plan, plans);
  if (!monthly) return null;
  const months = MONTHS * quotedPrice(monthly, currency).amount;
  const year = quotedPrice(plan, currency).amount;
  if (!(year > 0 && year < months)) return null;
  const percent = Math.round(((months - year) / months) * 100);
  return percent >= LEAST_PERCENT ? percent : null;
}

/** What a month of a yearly plan comes to. */
export function monthlyEquivalent(plan: MembershipPlan, currency: string): string | null {
  if (plan.period !== 'yearly') return null;
  const priceCny = Math.round(plan.priceCny / MONTHS);
  return formatPrice({ priceCny, priceUsd: toCents(plan.priceUsd / MONTHS) }, currency).display;
}

function savingOf(plan: MembershipPlan, plans: Plans): Saving | null {
  const monthly = monthlyOf(plan, plans);
  if (!monthly) return null;
  const priceCny = MONTHS * monthly.priceCny - plan.priceCny;
  const priceUsd = toCents(MONTHS * monthly.priceUsd - plan.priceUsd);
  return priceCny > 0 ? { priceCny, priceUsd } : null;
}

/** The plan of the same tier that a yearly one is compared with. */
function monthlyOf({ tier, period }: MembershipPlan, plans: Plans): MembershipPlan | undefined {
  if (period !== 'yearly') return undefined;
  return plans.find((other) => other.tier === tier && other.period === 'monthly');
}

function toCents(amount: number): number {
  return Math.round(amount * 100) / 100;
}
