/*
 * Brazilian Portuguese labels for job kinds, plus the "new item" titles for them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * The two groups differ in keys: titles has text, but no writing or assistant. Nova or Novo
 * follows the noun's gender, as in Nova imagem and Novo vídeo.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'App',
    visual: 'Design visual',
    music: 'Música',
    video: 'Vídeo',
    manga: 'Quadrinhos',
    writing: 'Escrita',
    podcast: 'Podcast',
    assistant: 'Assistente',
    analysis: 'Análise',
    notes: 'Notas',
    creation: 'Criação',
  },
  titles: {
    visual: 'Nova imagem',
    music: 'Nova música',
    video: 'Novo vídeo',
    manga: 'Novo quadrinho',
    podcast: 'Novo podcast',
    text: 'Novo texto',
    app: 'Novo app',
    analysis: 'Nova análise',
    notes: 'Nova nota',
    creation: 'Nova criação',
  },
};
