/*
 * Swedish spark category labels, looked up by group and then by category. Visual and manga both
 * read "Rita" under fill, while under send one becomes an image and the other a comic.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Bygg',
    visual: 'Rita',
    music: 'Komponera',
    video: 'Filma',
    manga: 'Rita',
    notes: 'Skriv',
    assistant: 'Ställ in',
  },
  send: {
    coding: 'Gör det till en app',
    visual: 'Gör det till en bild',
    music: 'Gör det till musik',
    video: 'Gör det till en video',
    manga: 'Gör det till en serie',
    notes: 'Gör det till en text',
    assistant: 'Gör det till en agent',
  },
};
