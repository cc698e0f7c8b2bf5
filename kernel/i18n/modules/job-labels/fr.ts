/*
 * French job names as constant strings, one group for categories and one for titles of new work.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * "Nouveau" goes with masculine nouns such as podcast and texte, "Nouvelle" with feminine ones
 * such as image and app.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'App',
    visual: 'Création visuelle',
    music: 'Musique',
    video: 'Vidéo',
    manga: 'BD',
    writing: 'Écriture',
    podcast: 'Podcast',
    assistant: 'Assistant',
    analysis: 'Analyse',
    notes: 'Notes',
    creation: 'Création',
  },
  titles: {
    visual: 'Nouvelle image',
    music: 'Nouvelle chanson',
    video: 'Nouvelle vidéo',
    manga: 'Nouvelle BD',
    podcast: 'Nouveau podcast',
    text: 'Nouveau texte',
    app: 'Nouvelle app',
    analysis: 'Nouvelle analyse',
    notes: 'Nouvelle note',
    creation: 'Nouvelle création',
  },
};
