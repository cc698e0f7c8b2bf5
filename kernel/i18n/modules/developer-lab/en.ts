/*
 * Defines the English wording for creating, improving and testing apps, which also sets the shape
 * the translations are typed against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The name 'developerLab' matches the constant exported by each translation. Adding or renaming a
 * key here changes the type those tables must satisfy.
 */
export const DEVELOPER_LAB_TEXTS = defineTexts('developerLab', {
  bannerTitle: 'Make your own app',
  bannerBody: 'You describe it, we build it',
  draftBadge: 'Draft',
  tabCreate: 'New app',
  tabEvolve: 'Improve',
  tabTest: 'Test',
  testHint: 'See any app page as your users will. Pick an app or enter an address.',
  inputA11y: 'Address of the page',
  launchApp: 'Open page',
  enterUrlToast: 'Enter an address first',
  defaultAppTitle: 'Test page',
  economicConsoleBtn: 'Economic console',
  windowLead: 'Say what it should do, and we build it. You earn credits when others buy it.',
});
