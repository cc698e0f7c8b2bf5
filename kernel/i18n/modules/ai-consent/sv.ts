/*
 * Swedish consent prompt shown in informal "du"; the colon in "AI:n" is the normal inflection of
 * an abbreviation.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Skicka till AI:n?',
  body: 'Du har stängt av delning med AI-tjänsten. För att svara måste den läsa ditt meddelande.',
  agree: 'Godkänn och skicka',
};
