/*
 * Italian action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * The typographic apostrophe in "un’app" and "un’immagine" needs no escaping inside single quotes.
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Creala',
    visual: 'Disegnala',
    music: 'Componila',
    video: 'Girala',
    manga: 'Disegnala',
    notes: 'Scrivila',
    assistant: 'Configurala',
  },
  send: {
    coding: 'Fanne un’app',
    visual: 'Fanne un’immagine',
    music: 'Fanne musica',
    video: 'Fanne un video',
    manga: 'Fanne un fumetto',
    notes: 'Fanne un testo',
    assistant: 'Fanne un agente',
  },
};
