/*
 * German job names in two groups, categories and titles for new work, typed against the English
 * table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * The ending of "Neu-" follows the noun's gender: Neues Bild, Neuer Song, Neue App. Swap both
 * words together.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'App',
    visual: 'Bilddesign',
    music: 'Musik',
    video: 'Video',
    manga: 'Comic',
    writing: 'Schreiben',
    podcast: 'Podcast',
    assistant: 'Assistent',
    analysis: 'Analyse',
    notes: 'Notizen',
    creation: 'Werk',
  },
  titles: {
    visual: 'Neues Bild',
    music: 'Neuer Song',
    video: 'Neues Video',
    manga: 'Neuer Comic',
    podcast: 'Neuer Podcast',
    text: 'Neuer Text',
    app: 'Neue App',
    analysis: 'Neue Analyse',
    notes: 'Neue Notiz',
    creation: 'Neues Werk',
  },
};
