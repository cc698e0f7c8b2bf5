/*
 * Norwegian text for two sample assistant conversations, with the English table imported only for
 * its type and therefore absent from the emitted JavaScript import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * Each reply closes with a question to the user, about a sound or about vocals, so it reads as an
 * open conversation.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Lag en Pomodoro-timer så jeg kan jobbe konsentrert.',
  pomodoroReply:
    'Slik kan det gå: 25 minutter fokus, 5 minutter pause og en lengre etter fire runder. Vil du ha en lyd på slutten av hver?',
  pomodoroTitle: 'En Pomodoro-timer',
  pomodoroSnippet: '25 minutter fokus, så en kort pause',
  cyberJazzPrompt: 'Lag en cyberjazzlåt til en kjøretur om natten.',
  cyberJazzReply:
    'En langsom swing, en varm bass og en dempet trompet over myke synther. Skal jeg legge til vokal?',
  cyberJazzTitle: 'Cyberjazz for natten',
  cyberJazzSnippet: 'Langsom rytme, varm bass og dempet trompet',
  example: 'Eksempel',
};
