/*
 * Holds the Turkish title, sample questions and search prefix; the prefix ends in a space so the
 * query can follow directly.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Uygulama bul',
  prompts: [
    'Hesabı bölüşmek için hangi uygulama var?',
    'Haftamı planlamama hangi uygulamalar yardım eder?',
    'Ders çalışmak için hangi uygulama iyi?',
  ],
  searchPrefix: 'Aranan: ',
};
