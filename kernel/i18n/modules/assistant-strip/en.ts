/*
 * Defines the English app-finding texts, whose type the translations of this module follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const ASSISTANT_STRIP_TEXTS = defineTexts('assistantStrip', {
  defaultTitle: 'Find an app',
  prompts: [
    'Which app splits a bill?',
    'Which apps help me plan my week?',
    'Which app is good for learning?',
  ],
  searchPrefix: 'Looking for: ',
});
