import { defineTexts } from '@/kernel/i18n/define-texts';

export const AI_CONSENT_TEXTS = defineTexts('aiConsent', {
  title: 'Send to the AI?',
  body: 'You’ve switched off sharing with the AI service. To answer, it has to read your message.',
  agree: 'Agree and send',
});
