/*
 * Swedish text for two sample conversations with the assistant, constant strings under keys shared
 * with the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * Title and snippet sum up a conversation, while prompt and reply are its two messages; a change
 * of subject in one conversation therefore touches four strings.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Gör en Pomodoro-timer så att jag kan jobba fokuserat.',
  pomodoroReply:
    'Så här: 25 minuters fokus, 5 minuters paus och en längre efter fyra varv. Vill du ha ett ljud i slutet av varje?',
  pomodoroTitle: 'En Pomodoro-timer',
  pomodoroSnippet: '25 minuters fokus, sedan en kort paus',
  cyberJazzPrompt: 'Skriv en cyberjazzlåt för en nattlig bilfärd.',
  cyberJazzReply:
    'En långsam swing, en varm bas och en dämpad trumpet över mjuka syntar. Ska jag lägga till sång?',
  cyberJazzTitle: 'Cyberjazz för natten',
  cyberJazzSnippet: 'Långsam takt, varm bas och dämpad trumpet',
  example: 'Exempel',
};
