/*
 * English texts of the about page, and the source of the shape that the translations are typed
 * against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Adding or renaming a key here changes the type the other languages take through TextsOf, so
 * their tables need the same edit.
 */
export const ABOUT_TEXTS = defineTexts('about', {
  title: 'About',
  versionLabel: 'Version',
  versionCopied: 'Version copied',
  updateLabel: 'Update available',
  updateHint: 'See the new version in the store',
  infoTitle: 'Good to know',
  infoCaption: 'About this app and your data',
  openHint: 'Read',
  editionTitle: 'Updates',
  editionBody:
    'New features come with updates. Some reach people a few at a time, so your app may look a little different from a friend’s.',
  dataTitle: 'Your data',
  dataBody:
    'Searches, drafts and recently opened apps are kept on this device. Your works, notes and credits belong to your account and are there wherever you sign in. You can clear what this device keeps in Settings.',
});
