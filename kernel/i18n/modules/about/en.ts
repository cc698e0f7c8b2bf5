import { defineTexts } from '@/kernel/i18n/define-texts';

export const ABOUT_TEXTS = defineTexts('about', {
  title: 'About',
  versionLabel: 'Version',
  versionCopied: 'Version copied',
  updateLabel: 'Update available',
  updateHint: 'See the new version in the store',
  infoTitle: 'Good to know',
  infoCaption: 'About this app and your data',
  openHint: 'Read',
  editionTitle: 'This edition',
  editionBody:
    'This is the Orvanta app for phones. New functions come with updates. Some open step by step, so yours may look a little different from a friend’s.',
  dataTitle: 'Your data',
  dataBody:
    'Searches, drafts and recently opened apps are kept on this device. Your works, notes and credits belong to your account and are there wherever you sign in. Here in the settings you can clear what the device keeps.',
});
