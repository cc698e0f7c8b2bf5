/*
 * Dutch texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Labels call the app "hem" and "hij". promptAnalyze repeats "de app" instead, so no pronoun has
 * to agree with {title}.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'deze app',
  copilotTitle: 'Assistent',
  optGuide: 'Hoe gebruik ik hem?',
  optAnalyze: 'Waar is hij goed voor?',
  optRefine: 'Maak hem beter',
  promptGuide: 'Laat me zien hoe ik {title} gebruik (app-ID: {id}).',
  promptAnalyze: 'Bekijk {title} eens goed: waar is de app goed voor, en wat ontbreekt er?',
  promptRefine: 'Help me {title} beter te maken. Wat zou je als eerste veranderen?',
  refineApp: 'App verbeteren',
  openAssistant: 'Hulp bij deze app',
};
