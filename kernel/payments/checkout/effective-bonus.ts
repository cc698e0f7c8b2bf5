import type { MembershipPlan, PowerCreditPack } from '@/kernel/bff/pay-catalog/packs-and-plans';

/** The credits that come on top. Through the phone's store there are fewer of them. */
export function effectiveBonus(
  { bonusCredits, storeBonusCredits }: MembershipPlan | PowerCreditPack,
  isStore: boolean,
): number {
  return isStore ? storeBonusCredits : bonusCredits;
}
