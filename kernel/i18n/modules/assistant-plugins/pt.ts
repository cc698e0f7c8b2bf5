/*
 * Portuguese sample requests for the assistant, one short sentence per task, stored under the same
 * keys as the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The type annotation ties this object to the English texts, while the values are free to use
 * natural phrasing, such as "hoje à noite" beside "esta noite" for the evening.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Componha uma música calma para esta noite.',
    visual: 'Pinte uma paisagem tranquila ao nascer do sol.',
    video: 'Faça um vídeo curto de ondas na praia.',
    coding: 'Crie um pequeno app para dividir a conta.',
    writing: 'Escreva um agradecimento curto para um amigo.',
    analysis: 'Compare trabalhar em casa com trabalhar no escritório.',
    options: 'Me dê três opções para hoje à noite.',
    card: 'Mostre uma ideia para hoje em um cartão.',
    miniapp: 'Sugira um pequeno app para mim.',
  },
};
