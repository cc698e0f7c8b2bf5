/*
 * Spanish text for two sample conversations, in which a user asks for a timer or a music track and
 * the assistant answers with a proposal and a question.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The timer's snippet shortens its reply, so the 25 minutes of concentration must stay the same in
 * both.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Hazme un temporizador Pomodoro para concentrarme.',
  pomodoroReply:
    'La idea: 25 minutos de concentración, 5 de descanso y uno más largo tras cuatro rondas. ¿Quieres un sonido al final de cada una?',
  pomodoroTitle: 'Un temporizador Pomodoro',
  pomodoroSnippet: '25 minutos de concentración y un descanso corto',
  cyberJazzPrompt: 'Escribe un tema de cyber jazz para conducir de noche.',
  cyberJazzReply:
    'Un swing lento, un bajo cálido y una trompeta con sordina sobre sintetizadores suaves. ¿Añado voz?',
  cyberJazzTitle: 'Cyber jazz para la noche',
  cyberJazzSnippet: 'Ritmo lento, bajo cálido y trompeta con sordina',
  example: 'Ejemplo',
};
