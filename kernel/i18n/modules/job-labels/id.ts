/*
 * Indonesian job names: category labels under kinds, and titles for newly made work under titles.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * "baru" follows the noun and never changes form, so a title's noun can be replaced without
 * touching the adjective.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'Aplikasi',
    visual: 'Desain visual',
    music: 'Musik',
    video: 'Video',
    manga: 'Komik',
    writing: 'Tulisan',
    podcast: 'Podcast',
    assistant: 'Asisten',
    analysis: 'Analisis',
    notes: 'Catatan',
    creation: 'Karya',
  },
  titles: {
    visual: 'Gambar baru',
    music: 'Lagu baru',
    video: 'Video baru',
    manga: 'Komik baru',
    podcast: 'Podcast baru',
    text: 'Tulisan baru',
    app: 'Aplikasi baru',
    analysis: 'Analisis baru',
    notes: 'Catatan baru',
    creation: 'Karya baru',
  },
};
