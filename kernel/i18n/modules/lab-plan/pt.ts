/*
 * Brazilian Portuguese wording for short plans, one group per type of work with its steps in
 * order. The strings describe what to do next; the confirmation in the general group is likewise
 * text and enforces nothing by itself.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Steps are infinitives such as Anotar and Criar. Analysis, writing and coding lack s3. The
 * sentence about returning to the chat appears under music, visual and video, and needs the same
 * edit in each.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Anotar o estilo e a estrutura',
    s2: 'Criar a música',
    s3: 'Levar o plano de volta ao chat',
  },
  visual: {
    s1: 'Anotar o tema, o estilo e o enquadramento',
    s2: 'Criar a imagem',
    s3: 'Levar o plano de volta ao chat',
  },
  video: {
    s1: 'Anotar a duração, as cenas e a narração',
    s2: 'Criar o vídeo',
    s3: 'Levar o plano de volta ao chat',
  },
  app: {
    s1: 'Anotar o objetivo do app e três funções',
    s2: 'Abrir um app da Central de apps',
    s3: 'Decidir se vale continuar criando este app',
  },
  research: {
    s1: 'Anotar as perguntas e o que verificar',
    s2: 'Pesquisar no chat',
    s3: 'Conferir se os resultados bastam',
  },
  analysis: {
    s1: 'Anotar o foco da análise',
    s2: 'Fazer a análise no chat',
  },
  writing: {
    s1: 'Anotar o formato e o público',
    s2: 'Escrever o rascunho no chat',
  },
  coding: {
    s1: 'Anotar os requisitos técnicos',
    s2: 'Escrever o plano ou o código no chat',
  },
  general: {
    s1: 'Anotar o objetivo e seus limites',
    s2: 'Definir o caminho no chat',
    s3: 'Confirmar antes de pagar ou agir em outro app',
  },
};
