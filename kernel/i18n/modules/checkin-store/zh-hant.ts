/*
 * Traditional Chinese check-in messages for a failed attempt and a repeated one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: '簽到失敗，請檢查網路後再試一次',
  alreadyCheckedOther: '今天已經簽到過了，可能是在其他裝置上',
};
