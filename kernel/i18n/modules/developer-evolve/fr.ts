/*
 * French texts for choosing an app version and requesting changes to the app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Choisissez une app, regardez ses versions et dites ce qui doit changer.',
  idLabel: 'ID de l’app',
  versionLabel: 'Version',
  openVersion: 'Ouvrir la version',
  promptLabel: 'Qu’est-ce qui doit changer\u00a0?',
  promptPlaceholder: 'Un aperçu de la semaine et des boutons plus grands',
  evolveAction: 'Faire améliorer',
  invalidIdToast: 'Choisissez d’abord une app ou saisissez son ID',
  latestLabel: 'Dernière',
  launchingToast: 'Ouverture de {ver}\u00a0: {id}',
  appTitleVer: 'Aperçu, {ver}',
  copiedToast: 'Lien vers {ver} copié',
  copyFailedToast: 'Impossible de copier le lien',
  evolveInstructionPrompt: 'Améliore l’app {id}\u00a0: {prompt}',
  evolvePromptLoadedToast: 'Votre demande est prête à être envoyée',
  emptyPromptToast: 'Dites d’abord ce qui doit changer',
};
