/*
 * Supplies the German wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * The user is addressed as "du", and "sie" stands for the feminine "App". Replacing "App" with a
 * noun of another gender means changing those pronouns too.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Mach deine eigene App',
  bannerBody: 'Du beschreibst sie, wir bauen sie',
  draftBadge: 'Entwurf',
  tabCreate: 'Neue App',
  tabEvolve: 'Verbessern',
  tabTest: 'Testen',
  testHint:
    'Sieh dir die Seite einer App so an, wie andere sie sehen. Wähle eine App oder gib eine Adresse ein.',
  inputA11y: 'Adresse der Seite',
  launchApp: 'Seite öffnen',
  enterUrlToast: 'Gib zuerst eine Adresse ein',
  defaultAppTitle: 'Testseite',
  economicConsoleBtn: 'Wirtschaftskonsole',
  windowLead:
    'Sag, was sie können soll, und wir bauen sie. Kaufen andere sie, verdienst du Credits.',
};
