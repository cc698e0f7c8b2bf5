/*
 * Swedish texts of the about page, in the informal du. The keys are the same as in the English
 * table, from which the type is taken.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * The last sentence of dataBody is about what the device keeps; works, notes and credits are
 * described as belonging to the account.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Om appen',
  versionLabel: 'Version',
  versionCopied: 'Versionen är kopierad',
  updateLabel: 'Uppdatering finns',
  updateHint: 'Se den nya versionen i butiken',
  infoTitle: 'Bra att veta',
  infoCaption: 'Om appen och dina data',
  openHint: 'Läs',
  editionTitle: 'Den här utgåvan',
  editionBody:
    'Det här är Orvanta för mobilen. Nyheter kommer med uppdateringar. En del öppnas steg för steg, så din app kan se lite annorlunda ut än en väns.',
  dataTitle: 'Dina data',
  dataBody:
    'Sökningar, utkast och nyligen öppnade appar sparas på den här enheten. Dina verk, anteckningar och krediter hör till ditt konto och finns där du loggar in. Här i inställningarna kan du rensa det som enheten sparar.',
};
