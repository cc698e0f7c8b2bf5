/*
 * Supplies the Dutch wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * "App" takes the article "de", so the text refers to it as "hij" and "hem". The user is addressed
 * informally with "je" and "jij", which new strings should follow.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Maak je eigen app',
  bannerBody: 'Jij beschrijft hem, wij bouwen hem',
  draftBadge: 'Concept',
  tabCreate: 'Nieuwe app',
  tabEvolve: 'Verbeteren',
  tabTest: 'Testen',
  testHint:
    'Bekijk de pagina van een app zoals anderen die zien. Kies een app of voer een adres in.',
  inputA11y: 'Adres van de pagina',
  launchApp: 'Pagina openen',
  enterUrlToast: 'Voer eerst een adres in',
  defaultAppTitle: 'Testpagina',
  economicConsoleBtn: 'Economische console',
  windowLead:
    'Zeg wat hij moet kunnen, dan bouwen wij hem. Je verdient credits als anderen hem kopen.',
};
