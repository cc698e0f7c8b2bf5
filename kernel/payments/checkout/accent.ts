import { type PaidTier, TIER_LOOKS } from './plans/tier-looks';
import type { CheckoutMode } from './selection';

const CREDITS_ACCENT = '#22D3EE';
const MEMBERSHIP_ACCENT = '#8B5CF6';

/** The colour of the whole checkout, by what is chosen. */
export function checkoutAccent(mode: CheckoutMode, tier: PaidTier): string {
  if (mode === 'power_credits') return CREDITS_ACCENT;
  return tier === 'plus' ? MEMBERSHIP_ACCENT : TIER_LOOKS[tier].color;
}
