import { asText } from '@/kernel/net/values';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';

/** What a checkout starts with. */
interface CheckoutSeeds {
  planId?: string;
  forceAntom?: boolean;
  antomMethod?: string;
  forceStripe?: boolean;
}

let checkout: CheckoutSeeds = {};
let favoritesTab: SearchBucket | null = null;

/** Replaces what the last opener asked for. Links hand in whatever they carry. Answers whether anything is set. */
export function noteVipPlan(
  id?: unknown,
  forceAntom?: unknown,
  antomMethod?: unknown,
  forceStripe?: unknown,
): boolean {
  checkout = {
    planId: asText(id) ?? undefined,
    forceAntom: flagOf(forceAntom),
    antomMethod: asText(antomMethod) ?? undefined,
    forceStripe: flagOf(forceStripe),
  };
  return Object.values(checkout).some((value) => value !== undefined);
}

export function noteFavoritesTab(tab?: SearchBucket | null): boolean {
  favoritesTab = tab ?? null;
  return favoritesTab !== null;
}

export function forgetSheetSeeds(): void {
  checkout = {};
  favoritesTab = null;
}

/** Another one after each opening, also with the same seeds. */
export function chromeCheckoutOpening(): object {
  return checkout;
}

export function chromeVipPlanId(): string | undefined {
  return checkout.planId;
}

export function chromeVipForceAntom(): boolean | undefined {
  return checkout.forceAntom;
}

export function chromeVipAntomMethod(): string | undefined {
  return checkout.antomMethod;
}

export function chromeVipForceStripe(): boolean | undefined {
  return checkout.forceStripe;
}

export function chromeFavoritesTab(): SearchBucket | null {
  return favoritesTab;
}

function flagOf(value: unknown): boolean | undefined {
  return typeof value === 'boolean' ? value : undefined;
}
