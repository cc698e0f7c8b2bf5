/*
 * Russian text for two sample assistant conversations, one on a work timer and one on night-time
 * music, using the English table's keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The prompts address the assistant with informal imperatives, while the replies avoid addressing
 * the user directly by asking "Добавить…?", which spares a choice between formal and informal.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Сделай таймер Pomodoro, чтобы работать сосредоточенно.',
  pomodoroReply:
    'Идея такая: 25 минут работы, 5 минут отдыха, а после четырёх кругов — перерыв подольше. Добавить звук в конце каждого?',
  pomodoroTitle: 'Таймер Pomodoro',
  pomodoroSnippet: '25 минут работы, потом короткий отдых',
  cyberJazzPrompt: 'Напиши кибер-джаз для ночной поездки.',
  cyberJazzReply:
    'Медленный свинг, тёплый бас и труба с сурдиной поверх мягких синтезаторов. Добавить вокал?',
  cyberJazzTitle: 'Кибер-джаз для ночи',
  cyberJazzSnippet: 'Медленный бит, тёплый бас и труба с сурдиной',
  example: 'Пример',
};
