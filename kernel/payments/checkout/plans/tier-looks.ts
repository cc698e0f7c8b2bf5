import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

export type PaidTier = MembershipPlan['tier'];

interface TierLook {
  color: string;
  /** Of its card while it is selected, on a dark panel. */
  ground: string;
}

export const TIER_LOOKS: Readonly<Record<PaidTier, TierLook>> = {
  plus: { color: '#A78BFA', ground: '#231F38' },
  pro: { color: '#F59E0B', ground: '#2B231A' },
  max: { color: '#EC4899', ground: '#2B1A28' },
  ultra: { color: '#06B6D4', ground: '#142533' },
};

/** A tier's colours as they can be read on the panel of the moment. */
export function tierPaint(tier: PaidTier, isDark: boolean) {
  const { color, ground } = TIER_LOOKS[tier];
  return {
    color,
    ink: tagInk(color, isDark),
    ground: isDark ? ground : colorAlpha(color, 0.08),
    tint: colorAlpha(color, 0.13),
  };
}
