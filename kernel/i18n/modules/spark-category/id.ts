/*
 * Indonesian action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * "Gambar" is a verb in fill (draw) and a noun in send ("Jadikan gambar", make it an image).
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Bangun',
    visual: 'Gambar',
    music: 'Gubah',
    video: 'Rekam',
    manga: 'Gambar',
    notes: 'Tulis',
    assistant: 'Siapkan',
  },
  send: {
    coding: 'Jadikan aplikasi',
    visual: 'Jadikan gambar',
    music: 'Jadikan musik',
    video: 'Jadikan video',
    manga: 'Jadikan komik',
    notes: 'Jadikan tulisan',
    assistant: 'Jadikan agen',
  },
};
