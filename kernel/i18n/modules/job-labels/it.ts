/*
 * Italian job names held as constant strings, with categories and new-work titles kept in separate
 * groups.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * The adjective agrees with its noun, "Nuova immagine" but "Nuovo video", so a new noun may need
 * the other form.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'App',
    visual: 'Design visivo',
    music: 'Musica',
    video: 'Video',
    manga: 'Fumetto',
    writing: 'Scrittura',
    podcast: 'Podcast',
    assistant: 'Assistente',
    analysis: 'Analisi',
    notes: 'Note',
    creation: 'Creazione',
  },
  titles: {
    visual: 'Nuova immagine',
    music: 'Nuova canzone',
    video: 'Nuovo video',
    manga: 'Nuovo fumetto',
    podcast: 'Nuovo podcast',
    text: 'Nuovo testo',
    app: 'Nuova app',
    analysis: 'Nuova analisi',
    notes: 'Nuova nota',
    creation: 'Nuova creazione',
  },
};
