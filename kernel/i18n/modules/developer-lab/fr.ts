/*
 * Supplies the French wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * Apostrophes are typographic (’), so they do not end the single-quoted literals; a straight one
 * would need escaping. The user is addressed as "vous", and "app" is feminine.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Créez votre propre app',
  bannerBody: 'Vous la décrivez, nous la créons',
  draftBadge: 'Brouillon',
  tabCreate: 'Nouvelle app',
  tabEvolve: 'Améliorer',
  tabTest: 'Tester',
  testHint:
    'Voyez la page d’une app comme la verront les autres. Choisissez une app ou saisissez une adresse.',
  inputA11y: 'Adresse de la page',
  launchApp: 'Ouvrir la page',
  enterUrlToast: 'Saisissez d’abord une adresse',
  defaultAppTitle: 'Page de test',
  economicConsoleBtn: 'Console économique',
  windowLead:
    'Dites ce qu’elle doit faire, nous la créons. Vous gagnez des crédits quand d’autres l’achètent.',
};
