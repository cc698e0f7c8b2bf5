/*
 * English texts of the AI consent question, and the type source for its translations.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const AI_CONSENT_TEXTS = defineTexts('aiConsent', {
  title: 'Send to the AI?',
  body: 'Sharing with the AI service is off. To answer, the AI has to read your message.',
  agree: 'Agree and send',
});
