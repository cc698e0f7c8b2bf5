/*
 * Dutch job names as constant strings, typed against the English table and split into categories
 * and new-work titles.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * Neuter nouns take "Nieuw", as in "Nieuw nummer" and "Nieuw werk"; the remaining titles take
 * "Nieuwe".
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'App',
    visual: 'Beeldontwerp',
    music: 'Muziek',
    video: 'Video',
    manga: 'Strip',
    writing: 'Schrijven',
    podcast: 'Podcast',
    assistant: 'Assistent',
    analysis: 'Analyse',
    notes: 'Notities',
    creation: 'Werk',
  },
  titles: {
    visual: 'Nieuwe afbeelding',
    music: 'Nieuw nummer',
    video: 'Nieuwe video',
    manga: 'Nieuwe strip',
    podcast: 'Nieuwe podcast',
    text: 'Nieuwe tekst',
    app: 'Nieuwe app',
    analysis: 'Nieuwe analyse',
    notes: 'Nieuwe notitie',
    creation: 'Nieuw werk',
  },
};
