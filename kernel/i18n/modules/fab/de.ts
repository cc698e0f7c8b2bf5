/*
 * German texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * "Sie" in the labels refers to the feminine noun "App". The prompts speak to the assistant as
 * "du", in the user's voice.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'diese App',
  copilotTitle: 'Assistent',
  optGuide: 'Wie benutze ich sie?',
  optAnalyze: 'Wofür ist sie gut?',
  optRefine: 'Besser machen',
  promptGuide: 'Zeig mir, wie ich {title} benutze (App-ID: {id}).',
  promptAnalyze: 'Sieh dir {title} genau an: Was kann sie gut, und was fehlt ihr?',
  promptRefine: 'Hilf mir, {title} besser zu machen. Was würdest du zuerst ändern?',
  refineApp: 'App verbessern',
  openAssistant: 'Hilfe zu dieser App',
};
