import type { MembershipTier } from '@/kernel/bff/membership';
import { pickId } from '@/kernel/bff/pay-catalog/catalog-overlay';
import {
  MEMBERSHIP_TIER_RANK,
  type MembershipPlan,
  type PowerCreditPack,
} from '@/kernel/bff/pay-catalog/packs-and-plans';

export type CheckoutMode = 'membership' | 'power_credits';

/** What is chosen. A plan's tier and period are the plan's own: what is shown is what is paid for. */
export interface Selection {
  activeTab: CheckoutMode;
  packId: string;
  planId: string;
  /** The user has chosen the plan, or whoever opened the checkout: it stays, also one that is held already. */
  isPicked: boolean;
  /** What it was opened for, until the user chooses: the server may name it only after the checkout has opened. */
  wanted?: string;
}

export interface Offer {
  packs: readonly PowerCreditPack[];
  plans: readonly MembershipPlan[];
  /** The plans that the user has. */
  held: ReadonlySet<string>;
  heldTier: MembershipTier;
}

export type Change =
  | { tab: CheckoutMode }
  | { pack: string }
  | { period: MembershipPlan['period'] }
  | { tier: MembershipPlan['tier'] };

/** What the checkout opens with. The id may be another service's name for a product. */
export function openSelection(
  activeTab: CheckoutMode,
  wanted: string | undefined,
  { packs, plans }: Offer,
): Selection {
  const isPlan = activeTab === 'membership';
  const planId = pickId(idsOf(plans), isPlan ? wanted : undefined, defaultPlan(plans));
  const packId = pickId(idsOf(packs), isPlan ? undefined : wanted, defaultPack(packs));
  return { activeTab, packId, planId, isPicked: false, wanted };
}

/** The selection as it holds with what is on sale now, and with what the user has by now. */
export function fitSelection(selection: Selection, offer: Offer): Selection {
  const { packs, plans, held, heldTier } = offer;
  const { wanted } = selection;
  const chosen = (ids: string[], id: string, fallback: string) =>
    wanted && ids.includes(wanted) ? wanted : pickId(ids, id, fallback);
  const packId = chosen(idsOf(packs), selection.packId, defaultPack(packs));
  const planId = chosen(idsOf(plans), selection.planId, defaultPlan(plans));
  const isPicked = selection.isPicked || planId === wanted;
  const fitting = { ...selection, packId, planId, isPicked };
  if (isPicked || !held.has(planId)) return fitting;
  const free = plans.find(
    ({ id, tier }) => !held.has(id) && MEMBERSHIP_TIER_RANK[tier] >= MEMBERSHIP_TIER_RANK[heldTier],
  );
  return free ? { ...fitting, planId: free.id } : fitting;
}

export function changeSelection(selection: Selection, change: Change, { plans }: Offer): Selection {
  if ('tab' in change) return { ...selection, activeTab: change.tab };
  if ('pack' in change) return { ...selection, packId: change.pack, wanted: undefined };
  const chosen = plans.find(({ id }) => id === selection.planId);
  const wanted = { tier: chosen?.tier, period: chosen?.period, ...change };
  const plan =
    plans.find(({ tier, period }) => tier === wanted.tier && period === wanted.period) ??
    // No plan has both the tier and the period. The one that was just pressed counts.
    plans.find((other) =>
      'tier' in change ? other.tier === change.tier : other.period === change.period,
    );
  return { ...selection, planId: plan?.id ?? selection.planId, isPicked: true, wanted: undefined };
}

function defaultPack(packs: readonly PowerCreditPack[]): string {
  return (packs.find(({ popular }) => popular) ?? packs[0])?.id ?? '';
}

function defaultPlan(plans: readonly MembershipPlan[]): string {
  const plan =
    plans.find(({ popular }) => popular) ??
    plans.find(({ tier, period }) => tier === 'pro' && period === 'monthly') ??
    plans[0];
  return plan?.id ?? '';
}

function idsOf(products: readonly { id: string }[]): string[] {
  return products.map(({ id }) => id);
}
