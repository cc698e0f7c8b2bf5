/*
 * Defines the English app assistant texts that the translations take their type from.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Labels starting with opt pair with prompts by suffix: optGuide goes with promptGuide, for
 * example.
 */
export const FAB_TEXTS = defineTexts('fab', {
  currentApp: 'this app',
  copilotTitle: 'Assistant',
  optGuide: 'How do I use it?',
  optAnalyze: 'What is it good for?',
  optRefine: 'Make it better',
  promptGuide: 'Show me how to use {title} (app ID: {id}).',
  promptAnalyze: 'Take a close look at {title}: what is it good for, and what is it missing?',
  promptRefine: 'Help me make {title} better. What would you change first?',
  refineApp: 'Improve app',
  openAssistant: 'Help with this app',
});
