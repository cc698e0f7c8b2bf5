/*
 * Italian text for two sample conversations with the assistant, typed from the English table so
 * that the keys match it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The reply and the snippet of each conversation describe the same thing at two lengths; 25
 * minutes of concentration, for instance, has to agree in both places.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Creami un timer Pomodoro per lavorare concentrato.',
  pomodoroReply:
    'L’idea: 25 minuti di concentrazione, 5 di pausa e una più lunga dopo quattro giri. Vuoi un suono alla fine di ognuno?',
  pomodoroTitle: 'Un timer Pomodoro',
  pomodoroSnippet: '25 minuti di concentrazione, poi una breve pausa',
  cyberJazzPrompt: 'Scrivi un brano cyber jazz per guidare di notte.',
  cyberJazzReply:
    'Uno swing lento, un basso caldo e una tromba con sordina su synth morbidi. Aggiungo la voce?',
  cyberJazzTitle: 'Cyber jazz per la notte',
  cyberJazzSnippet: 'Ritmo lento, basso caldo e tromba con sordina',
  example: 'Esempio',
};
