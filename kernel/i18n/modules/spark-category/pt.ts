/*
 * Portuguese labels for seven spark categories, in two groups sharing the same keys: a short verb
 * under fill and a "turn into" phrase under send. Visual and manga share one verb, "Desenhar", but
 * differ under send.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Criar',
    visual: 'Desenhar',
    music: 'Compor',
    video: 'Filmar',
    manga: 'Desenhar',
    notes: 'Escrever',
    assistant: 'Configurar',
  },
  send: {
    coding: 'Transformar em app',
    visual: 'Transformar em imagem',
    music: 'Transformar em música',
    video: 'Transformar em vídeo',
    manga: 'Transformar em quadrinhos',
    notes: 'Transformar em texto',
    assistant: 'Transformar em agente',
  },
};
