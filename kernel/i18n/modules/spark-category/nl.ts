/*
 * Dutch action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * send wraps the result in "Maak er … van", so a new noun goes in the middle, before "van".
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Bouwen',
    visual: 'Tekenen',
    music: 'Componeren',
    video: 'Filmen',
    manga: 'Tekenen',
    notes: 'Schrijven',
    assistant: 'Instellen',
  },
  send: {
    coding: 'Maak er een app van',
    visual: 'Maak er een afbeelding van',
    music: 'Maak er muziek van',
    video: 'Maak er een video van',
    manga: 'Maak er een strip van',
    notes: 'Maak er een tekst van',
    assistant: 'Maak er een agent van',
  },
};
