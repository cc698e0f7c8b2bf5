/*
 * Korean benefits texts in the polite 요 style, with a distinct message for a failed retry.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: '멤버십 혜택',
  tierPending: '멤버십 등급을 확인하고 있어요',
  tierUnreached: '멤버십 등급을 확인하지 못했어요',
  tierRetryUnreached: '아직 멤버십 등급을 확인하지 못했어요. 잠시 후 다시 시도해 주세요',
};
