/*
 * Arabic messages for a check-in that failed and for one already made today.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'تعذّر تسجيل حضورك. تحقق من اتصالك وحاول مجددًا.',
  alreadyCheckedOther: 'سجّلت حضورك اليوم من قبل، ربما من جهاز آخر',
};
