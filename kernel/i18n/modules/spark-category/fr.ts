/*
 * French action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * send is built as "En faire" plus an article that agrees with the noun: "une app", "un texte".
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Créer',
    visual: 'Dessiner',
    music: 'Composer',
    video: 'Filmer',
    manga: 'Dessiner',
    notes: 'Écrire',
    assistant: 'Configurer',
  },
  send: {
    coding: 'En faire une app',
    visual: 'En faire une image',
    music: 'En faire une musique',
    video: 'En faire une vidéo',
    manga: 'En faire une BD',
    notes: 'En faire un texte',
    assistant: 'En faire un agent',
  },
};
