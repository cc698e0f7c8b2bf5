/*
 * German texts of the question asked before sending to the AI while sharing is off, in the
 * informal du.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'An die KI senden?',
  body: 'Du hast das Teilen mit dem KI-Dienst ausgeschaltet. Um zu antworten, muss er deine Nachricht lesen.',
  agree: 'Zustimmen und senden',
};
