/*
 * Italian wording for asking consent before a message goes to an AI service the user switched off.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Inviare all’IA?',
  body: 'Hai disattivato la condivisione con il servizio di IA. Per rispondere deve leggere il tuo messaggio.',
  agree: 'Accetta e invia',
};
