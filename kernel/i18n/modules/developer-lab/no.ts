/*
 * Supplies the Norwegian wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * The pronoun "den" refers back to "app" in both bannerBody and windowLead. Changing that noun to
 * a neuter one would require "det" in both places.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Lag din egen app',
  bannerBody: 'Du beskriver den, vi bygger den',
  draftBadge: 'Utkast',
  tabCreate: 'Ny app',
  tabEvolve: 'Forbedre',
  tabTest: 'Test',
  testHint: 'Se siden til en app slik andre ser den. Velg en app eller skriv en adresse.',
  inputA11y: 'Adressen til siden',
  launchApp: 'Åpne siden',
  enterUrlToast: 'Skriv en adresse først',
  defaultAppTitle: 'Testside',
  economicConsoleBtn: 'Økonomikonsoll',
  windowLead: 'Si hva den skal gjøre, så bygger vi den. Du tjener kreditter når andre kjøper den.',
};
