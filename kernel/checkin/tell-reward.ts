/*
 * Shows a success toast with the amount earned, in the unit name that the pricing store gives for
 * the active locale.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { pricingStore } from '@/kernel/wallet/task-pricing-store';
import { DAILY_CHECKIN_REWARD } from './checkin-record';

export function tellReward(amount: number): void {
  const unit = pricingStore.get().getCreditUnitName(activeLocale());
  const { rewardToast } = textsNow(CHECKIN_STORE_TEXTS).checkin;
  // An amount of 0 is told as DAILY_CHECKIN_REWARD instead.
  showToast(rewardToast(amount || DAILY_CHECKIN_REWARD, unit), { type: 'success' });
}
