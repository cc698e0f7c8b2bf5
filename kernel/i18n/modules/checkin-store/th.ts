/*
 * Thai check-in messages for failure and repetition, separating clauses with spaces instead of
 * full stops.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'เช็กอินไม่สำเร็จ ตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  alreadyCheckedOther: 'วันนี้คุณเช็กอินแล้ว อาจทำจากอุปกรณ์อื่น',
};
