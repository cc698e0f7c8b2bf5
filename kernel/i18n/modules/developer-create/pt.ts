/*
 * Portuguese texts for describing an app, choosing a starter idea and following the build to its
 * result. The object is plain data typed against the English texts, and its nested templates each
 * combine a display name with a description that can stand alone as a request for an app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * The wording treats 'app' as masculine ('ele', 'criado'), so replacing that noun means changing
 * the words that agree with it. hostingCostExtra begins with a comma because {extra} directly
 * follows {needed}: 20 credits, 50 needed and 10 for hosting give 'Você tem 20 créditos. São
 * necessários 50, 10 deles para a hospedagem.' The full stop belongs to the outer text, so the
 * fragment must not add one.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Comece com uma ideia',
  selectTemplate: 'Usar a ideia “{name}”',
  nameLabel: 'Nome',
  namePlaceholder: 'Timer de chá',
  promptLabel: 'O que ele deve fazer?',
  promptPlaceholder: 'Um timer para cada tipo de chá, com um gongo no final',
  emptyPromptToast: 'Descreva primeiro seu app',
  promptLoadedToast: 'Sua descrição está pronta para enviar',
  customApp: 'Meu app',
  launchingToast: 'Abrindo {name}…',
  createAction: 'Criar app por {cost} créditos',
  studioAction: 'Abrir em “Criar”',
  previewAction: 'Prévia',
  hostingCostExtra: ', {cost} deles para a hospedagem',
  insufficientCreditsToast: 'Você tem {current} créditos. São necessários {needed}{extra}.',
  creatingHint:
    'Seu app está sendo criado. Pode levar um minuto. Você pode sair: ele será criado mesmo assim.',
  deploySuccessToast: 'Seu app está pronto',
  deployFailedToast: 'Não foi possível criar seu app. Uma prévia será aberta no lugar.',
  templates: {
    focusTimer: {
      name: 'Timer de foco',
      prompt:
        'Um timer de 25 minutos de trabalho focado e 5 de descanso, com um gongo e a contagem das rodadas de hoje.',
    },
    habits: {
      name: 'Hábitos',
      prompt:
        'Uma lista de hábitos diários para marcar, com a sequência de cada um e um calendário do mês.',
    },
    tripMoney: {
      name: 'Gastos de viagem',
      prompt: 'Amigos em viagem anotam quem pagou o quê. No final aparece quem deve quanto a quem.',
    },
    checklist: {
      name: 'Checklist',
      prompt:
        'Um checklist para cada manhã que recomeça todo dia, com caixas grandes e um parabéns quando tudo estiver feito.',
    },
    familyTree: {
      name: 'Árvore genealógica',
      prompt:
        'Uma árvore genealógica com nomes, aniversários e uma breve história de cada pessoa, e uma busca.',
    },
    gifts: {
      name: 'Ideias de presente',
      prompt: 'Ideias de presente para cada pessoa com preço e link, e o que já foi dado antes.',
    },
  },
};
