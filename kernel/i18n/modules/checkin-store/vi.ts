/*
 * Vietnamese check-in messages: retry after a failure, or learn that today is already done.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Chưa điểm danh được. Hãy kiểm tra kết nối rồi thử lại.',
  alreadyCheckedOther: 'Hôm nay bạn đã điểm danh rồi, có thể trên thiết bị khác',
};
