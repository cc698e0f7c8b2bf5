/*
 * French texts of the about page, addressing the user as vous. Only types come from the English
 * module, so nothing of it is loaded from here.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'À propos',
  versionLabel: 'Version',
  versionCopied: 'Version copiée',
  updateLabel: 'Mise à jour disponible',
  updateHint: 'Voir la nouvelle version dans le store',
  infoTitle: 'Bon à savoir',
  infoCaption: 'À propos de cette app et de vos données',
  openHint: 'Lire',
  editionTitle: 'Cette édition',
  editionBody:
    'Voici l’app Orvanta pour téléphone. Les nouveautés arrivent avec les mises à jour. Certaines s’ouvrent peu à peu\u00a0: la vôtre peut donc différer un peu de celle d’un ami.',
  dataTitle: 'Vos données',
  dataBody:
    'Les recherches, les brouillons et les apps ouvertes récemment sont gardés sur cet appareil. Vos créations, notes et crédits sont liés à votre compte et vous suivent partout où vous vous connectez. Ici, dans les paramètres, vous pouvez effacer ce que garde l’appareil.',
};
