/*
 * German texts of the about page, in the informal du. Both imports are types and vanish at build
 * time, so this table doesn't load the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody says "here in the settings" for clearing the device's data, so it reads right as long
 * as it is shown there.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Über die App',
  versionLabel: 'Version',
  versionCopied: 'Version kopiert',
  updateLabel: 'Update verfügbar',
  updateHint: 'Die neue Version gibt es im Store',
  infoTitle: 'Gut zu wissen',
  infoCaption: 'Über diese App und deine Daten',
  openHint: 'Lesen',
  editionTitle: 'Diese Ausgabe',
  editionBody:
    'Das ist Orvanta für das Handy. Neues kommt mit Updates. Manches wird nach und nach freigeschaltet, darum kann deine App etwas anders aussehen als die von Freunden.',
  dataTitle: 'Deine Daten',
  dataBody:
    'Suchbegriffe, Entwürfe und zuletzt geöffnete Apps bleiben auf diesem Gerät. Deine Werke, Notizen und Credits gehören zu deinem Konto und sind überall da, wo du dich anmeldest. Hier in den Einstellungen kannst du löschen, was das Gerät aufhebt.',
};
