/*
 * Spanish job names, split into category labels and titles for new work, with a type-only link to
 * English.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * The adjective comes after the noun and matches its gender: "Imagen nueva" but "Texto nuevo".
 * Change them as a pair.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'App',
    visual: 'Diseño visual',
    music: 'Música',
    video: 'Vídeo',
    manga: 'Cómic',
    writing: 'Escritura',
    podcast: 'Pódcast',
    assistant: 'Asistente',
    analysis: 'Análisis',
    notes: 'Notas',
    creation: 'Creación',
  },
  titles: {
    visual: 'Imagen nueva',
    music: 'Canción nueva',
    video: 'Vídeo nuevo',
    manga: 'Cómic nuevo',
    podcast: 'Pódcast nuevo',
    text: 'Texto nuevo',
    app: 'App nueva',
    analysis: 'Análisis nuevo',
    notes: 'Nota nueva',
    creation: 'Creación nueva',
  },
};
