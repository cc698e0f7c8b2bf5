/*
 * Supplies the Italian wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * The curly apostrophe in "un’app" and "Di’" keeps the single-quoted literals intact without
 * escaping. "App" is feminine, so the pronoun is "la" throughout.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Crea la tua app',
  bannerBody: 'Tu la descrivi, noi la creiamo',
  draftBadge: 'Bozza',
  tabCreate: 'Nuova app',
  tabEvolve: 'Migliora',
  tabTest: 'Prova',
  testHint:
    'Guarda la pagina di un’app come la vedranno gli altri. Scegli un’app o scrivi un indirizzo.',
  inputA11y: 'Indirizzo della pagina',
  launchApp: 'Apri pagina',
  enterUrlToast: 'Scrivi prima un indirizzo',
  defaultAppTitle: 'Pagina di prova',
  economicConsoleBtn: 'Console economica',
  windowLead: 'Di’ cosa deve fare e noi la creiamo. Guadagni crediti quando altri la comprano.',
};
