/*
 * Supplies the Swedish wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * "Den" in bannerBody and windowLead refers to "app", a common-gender noun. Commands use the plain
 * imperative, as in "Välj" and "Skriv", matching the informal "du".
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Skapa din egen app',
  bannerBody: 'Du beskriver den, vi bygger den',
  draftBadge: 'Utkast',
  tabCreate: 'Ny app',
  tabEvolve: 'Förbättra',
  tabTest: 'Testa',
  testHint: 'Se en apps sida som andra ser den. Välj en app eller skriv en adress.',
  inputA11y: 'Sidans adress',
  launchApp: 'Öppna sidan',
  enterUrlToast: 'Skriv först en adress',
  defaultAppTitle: 'Testsida',
  economicConsoleBtn: 'Ekonomikonsol',
  windowLead: 'Säg vad den ska göra, så bygger vi den. Du tjänar krediter när andra köper den.',
};
