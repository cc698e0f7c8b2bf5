/*
 * Norwegian job names, grouped into category labels and titles for new work, with English used
 * only as a type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * Neuter nouns take "Nytt", here bilde, notat and verk, while the other titles take "Ny".
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'App',
    visual: 'Bildedesign',
    music: 'Musikk',
    video: 'Video',
    manga: 'Tegneserie',
    writing: 'Skriving',
    podcast: 'Podkast',
    assistant: 'Assistent',
    analysis: 'Analyse',
    notes: 'Notater',
    creation: 'Verk',
  },
  titles: {
    visual: 'Nytt bilde',
    music: 'Ny sang',
    video: 'Ny video',
    manga: 'Ny tegneserie',
    podcast: 'Ny podkast',
    text: 'Ny tekst',
    app: 'Ny app',
    analysis: 'Ny analyse',
    notes: 'Nytt notat',
    creation: 'Nytt verk',
  },
};
