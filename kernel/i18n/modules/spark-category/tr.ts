/*
 * Turkish spark category labels: fill holds one-word commands, send holds "convert to" phrases
 * with the verb last. "Çiz" serves both visual and manga, so fill text cannot identify a category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Geliştir',
    visual: 'Çiz',
    music: 'Bestele',
    video: 'Çek',
    manga: 'Çiz',
    notes: 'Yaz',
    assistant: 'Kur',
  },
  send: {
    coding: 'Uygulamaya dönüştür',
    visual: 'Görsele dönüştür',
    music: 'Müziğe dönüştür',
    video: 'Videoya dönüştür',
    manga: 'Çizgi romana dönüştür',
    notes: 'Metne dönüştür',
    assistant: 'Ajana dönüştür',
  },
};
