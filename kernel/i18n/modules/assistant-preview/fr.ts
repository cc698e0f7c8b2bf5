/*
 * French text for two sample assistant conversations, each made of a request, a reply, a title and
 * a snippet.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Fais-moi un minuteur Pomodoro pour rester concentré.',
  pomodoroReply:
    'Voici l’idée\u00a0: 25 minutes de concentration, 5 minutes de pause, et une plus longue après quatre tours. Un son à chaque fin\u00a0?',
  pomodoroTitle: 'Un minuteur Pomodoro',
  pomodoroSnippet: '25 minutes de concentration, puis une courte pause',
  cyberJazzPrompt: 'Compose un morceau de cyber jazz pour rouler la nuit.',
  cyberJazzReply:
    'Un swing lent, une basse chaude et une trompette bouchée sur des synthés doux. J’ajoute une voix\u00a0?',
  cyberJazzTitle: 'Cyber jazz pour la nuit',
  cyberJazzSnippet: 'Rythme lent, basse chaude et trompette bouchée',
  example: 'Exemple',
};
