/*
 * Norwegian texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * "Den" agrees with "appen". promptAnalyze names "appen" again after {title}, so the later "den"
 * has a clear noun to refer to.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'denne appen',
  copilotTitle: 'Assistent',
  optGuide: 'Hvordan bruker jeg den?',
  optAnalyze: 'Hva er den god til?',
  optRefine: 'Gjør den bedre',
  promptGuide: 'Vis meg hvordan jeg bruker {title} (app-ID: {id}).',
  promptAnalyze: 'Se nøye på {title}: Hva er appen god til, og hva mangler den?',
  promptRefine: 'Hjelp meg med å gjøre {title} bedre. Hva ville du endret først?',
  refineApp: 'Forbedre appen',
  openAssistant: 'Hjelp med denne appen',
};
