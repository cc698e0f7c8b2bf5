/*
 * Dutch text for two sample conversations with the assistant, a Pomodoro timer and a cyber jazz
 * track, held as constant strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The timer's reply spells out the cycle of 25 minutes of work, 5 of rest and a longer rest after
 * four rounds; its snippet keeps only the first part.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Maak een Pomodoro-timer om geconcentreerd te werken.',
  pomodoroReply:
    'Het idee: 25 minuten focus, 5 minuten pauze en na vier rondes een langere. Wil je een geluid aan het eind van elke ronde?',
  pomodoroTitle: 'Een Pomodoro-timer',
  pomodoroSnippet: '25 minuten focus, dan een korte pauze',
  cyberJazzPrompt: 'Schrijf een cyberjazznummer voor een nachtelijke rit.',
  cyberJazzReply:
    'Een trage swing, een warme bas en een gedempte trompet over zachte synths. Zal ik zang toevoegen?',
  cyberJazzTitle: 'Cyberjazz voor de nacht',
  cyberJazzSnippet: 'Trage beat, warme bas en gedempte trompet',
  example: 'Voorbeeld',
};
