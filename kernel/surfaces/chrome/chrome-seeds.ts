import { asText } from '@/kernel/net/values';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';

/** What a checkout starts with: the plan or pack, and how it is paid for. */
interface CheckoutSeed {
  itemId?: string;
  channel?: ForcedChannel;
  method?: string;
}

type ForcedChannel = 'stripe' | 'antom';

let checkout: CheckoutSeed = {};
let favoritesTab: SearchBucket | null = null;

/**
 * Sets what the membership sheet starts with, in place of what its last opener asked for. Links pass in anything, so
 * each value is checked. Returns whether anything is set.
 */
export function noteVipPlan(
  id?: unknown,
  forceAntom?: unknown,
  antomMethod?: unknown,
  forceStripe?: unknown,
): boolean {
  checkout = {
    itemId: asText(id) ?? undefined,
    channel: forcedChannel(forceAntom, forceStripe),
    method: asText(antomMethod) ?? undefined,
  };
  return Object.values(checkout).some((value) => value !== undefined);
}

/** Callers outside name the channel by two flags. */
export function forcedChannel(
  forceAntom: unknown,
  forceStripe: unknown,
): ForcedChannel | undefined {
  if (forceStripe === true) return 'stripe';
  return forceAntom === true ? 'antom' : undefined;
}

export function noteFavoritesTab(tab?: SearchBucket | null): boolean {
  favoritesTab = tab ?? null;
  return favoritesTab !== null;
}

export function forgetSheetSeeds(): void {
  checkout = {};
  favoritesTab = null;
}

/** A new object after each opening, even with the same content, so that the checkout notices it. */
export function chromeCheckoutSeed(): CheckoutSeed {
  return checkout;
}

export function chromeFavoritesTab(): SearchBucket | null {
  return favoritesTab;
}

// The parts of the checkout's seed one by one, for callers outside of this folder.

export function chromeVipPlanId(): string | undefined {
  return checkout.itemId;
}

export function chromeVipForceAntom(): true | undefined {
  return checkout.channel === 'antom' || undefined;
}

export function chromeVipAntomMethod(): string | undefined {
  return checkout.method;
}

export function chromeVipForceStripe(): true | undefined {
  return checkout.channel === 'stripe' || undefined;
}
