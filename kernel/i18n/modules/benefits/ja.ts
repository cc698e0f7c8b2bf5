/*
 * Japanese benefits texts in polite form, telling a first failed tier check from a repeated one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: '会員特典',
  tierPending: '会員ランクを確認しています',
  tierUnreached: '会員ランクを確認できませんでした',
  tierRetryUnreached: 'まだ会員ランクを確認できません。しばらくしてからもう一度お試しください',
};
