/*
 * Norwegian action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * The article in send follows the noun's gender ("en app", "et bilde") and is dropped for
 * "musikk".
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Bygg',
    visual: 'Tegn',
    music: 'Komponer',
    video: 'Film',
    manga: 'Tegn',
    notes: 'Skriv',
    assistant: 'Sett opp',
  },
  send: {
    coding: 'Gjør det til en app',
    visual: 'Gjør det til et bilde',
    music: 'Gjør det til musikk',
    video: 'Gjør det til en video',
    manga: 'Gjør det til en tegneserie',
    notes: 'Gjør det til en tekst',
    assistant: 'Gjør det til en agent',
  },
};
