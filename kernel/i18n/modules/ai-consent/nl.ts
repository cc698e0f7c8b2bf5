/*
 * Dutch consent prompt, informal "je", explaining that the AI service must read the message to
 * answer.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Naar de AI sturen?',
  body: 'Je hebt delen met de AI-dienst uitgezet. Om te antwoorden moet die je bericht lezen.',
  agree: 'Akkoord en versturen',
};
