/*
 * German action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * fill uses bare infinitives; send names the result with "Als … umsetzen". "Zeichnen" serves both
 * visual and manga.
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Bauen',
    visual: 'Zeichnen',
    music: 'Komponieren',
    video: 'Filmen',
    manga: 'Zeichnen',
    notes: 'Schreiben',
    assistant: 'Einrichten',
  },
  send: {
    coding: 'Als App umsetzen',
    visual: 'Als Bild umsetzen',
    music: 'Als Musik umsetzen',
    video: 'Als Video umsetzen',
    manga: 'Als Comic umsetzen',
    notes: 'Als Text umsetzen',
    assistant: 'Als Agent umsetzen',
  },
};
