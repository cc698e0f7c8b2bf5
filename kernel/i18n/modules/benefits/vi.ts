/*
 * Vietnamese benefits texts, wording a failed check as not yet confirmed so that it does not read
 * as a lost tier.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Quyền lợi hội viên',
  tierPending: 'Đang kiểm tra hạng hội viên của bạn',
  tierUnreached: 'Chưa xác nhận được hạng hội viên của bạn',
  tierRetryUnreached: 'Vẫn chưa xác nhận được hạng hội viên. Hãy thử lại sau giây lát',
};
