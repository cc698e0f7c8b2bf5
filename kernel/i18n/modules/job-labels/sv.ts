/*
 * Swedish names for job kinds and the titles given to new items.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * Ny becomes Nytt before the neuter noun verk, so creation differs from the other titles. Kinds
 * use writing where titles use text.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'App',
    visual: 'Bilddesign',
    music: 'Musik',
    video: 'Video',
    manga: 'Serie',
    writing: 'Skrivande',
    podcast: 'Podd',
    assistant: 'Assistent',
    analysis: 'Analys',
    notes: 'Anteckningar',
    creation: 'Verk',
  },
  titles: {
    visual: 'Ny bild',
    music: 'Ny låt',
    video: 'Ny video',
    manga: 'Ny serie',
    podcast: 'Ny podd',
    text: 'Ny text',
    app: 'Ny app',
    analysis: 'Ny analys',
    notes: 'Ny anteckning',
    creation: 'Nytt verk',
  },
};
