/*
 * Defines the English labels for the assistant's status, connected or showcase.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const ASSISTANT_STATUS_TEXTS = defineTexts('assistantStatus', {
  connected: 'Connected',
  showcase: 'Curated Showcase',
});
