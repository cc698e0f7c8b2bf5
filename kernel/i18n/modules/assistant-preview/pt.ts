/*
 * Portuguese text for two sample conversations with the assistant, each with a request, an answer,
 * a title and a short snippet.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The snippets condense the replies, so details such as 25 minutes or the muted trumpet need the
 * same edit in both strings.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Faça um timer Pomodoro para eu me concentrar no trabalho.',
  pomodoroReply:
    'A ideia: 25 minutos de foco, 5 de pausa e uma pausa maior depois de quatro rodadas. Quer um som no fim de cada uma?',
  pomodoroTitle: 'Um timer Pomodoro',
  pomodoroSnippet: '25 minutos de foco e uma pausa curta',
  cyberJazzPrompt: 'Crie uma faixa de cyber jazz para dirigir à noite.',
  cyberJazzReply:
    'Um swing lento, um baixo quente e um trompete com surdina sobre synths suaves. Quer vocais?',
  cyberJazzTitle: 'Cyber jazz para a noite',
  cyberJazzSnippet: 'Batida lenta, baixo quente e trompete com surdina',
  example: 'Exemplo',
};
