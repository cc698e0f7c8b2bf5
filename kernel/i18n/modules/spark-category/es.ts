/*
 * Spanish action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * send follows one pattern, "Convertir en" plus the result. "Dibujar" is repeated on
 * purpose-neutral terms for visual and manga.
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Crear',
    visual: 'Dibujar',
    music: 'Componer',
    video: 'Filmar',
    manga: 'Dibujar',
    notes: 'Escribir',
    assistant: 'Configurar',
  },
  send: {
    coding: 'Convertir en app',
    visual: 'Convertir en imagen',
    music: 'Convertir en música',
    video: 'Convertir en vídeo',
    manga: 'Convertir en cómic',
    notes: 'Convertir en texto',
    assistant: 'Convertir en agente',
  },
};
