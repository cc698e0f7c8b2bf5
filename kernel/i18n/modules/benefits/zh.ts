/*
 * Simplified Chinese benefits texts, with the retry failure worded apart from the first one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: '会员权益',
  tierPending: '正在确认你的会员等级',
  tierUnreached: '暂时无法确认你的会员等级',
  tierRetryUnreached: '仍无法确认会员等级，请稍后再试',
};
