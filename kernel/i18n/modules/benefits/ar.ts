/*
 * Arabic texts for the membership benefits screen, with separate wording for a first failed tier
 * check and a repeated one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'مزايا العضوية',
  tierPending: 'جارٍ التحقق من فئة عضويتك',
  tierUnreached: 'تعذّر التحقق من فئة عضويتك',
  tierRetryUnreached: 'ما زال التحقق من فئة عضويتك متعذّرًا. حاول مجددًا بعد قليل',
};
