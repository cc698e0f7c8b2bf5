/*
 * Swedish labels and prompts for an assistant that helps with one app, keyed like the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * {title} and {id} stay literal in these quoted strings; filled with Kalender, promptRefine opens
 * "Hjälp mig att göra Kalender bättre".
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'den här appen',
  copilotTitle: 'Assistent',
  optGuide: 'Hur använder jag den?',
  optAnalyze: 'Vad är den bra till?',
  optRefine: 'Gör den bättre',
  promptGuide: 'Visa mig hur jag använder {title} (app-ID: {id}).',
  promptAnalyze: 'Titta noga på {title}: Vad är appen bra till, och vad saknas?',
  promptRefine: 'Hjälp mig att göra {title} bättre. Vad skulle du ändra först?',
  refineApp: 'Förbättra appen',
  openAssistant: 'Hjälp med den här appen',
};
