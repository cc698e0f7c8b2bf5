/*
 * Traditional Chinese benefits texts; the first failure says “for now”, the repeated one “still”.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: '會員權益',
  tierPending: '正在確認你的會員等級',
  tierUnreached: '暫時無法確認你的會員等級',
  tierRetryUnreached: '仍無法確認會員等級，請稍後再試',
};
