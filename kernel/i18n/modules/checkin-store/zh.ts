/*
 * Simplified Chinese check-in messages for a failed attempt and a repeated one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: '签到失败，请检查网络后重试',
  alreadyCheckedOther: '今天已经签到过了，可能是在其他设备上',
};
