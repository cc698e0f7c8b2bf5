/*
 * Hindi check-in messages; the second only suggests another device as a possible explanation.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'चेक-इन नहीं हो सका। अपना कनेक्शन देखें और फिर कोशिश करें।',
  alreadyCheckedOther: 'आज आप पहले ही चेक-इन कर चुके हैं, शायद किसी दूसरे डिवाइस पर',
};
