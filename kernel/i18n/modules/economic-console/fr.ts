/*
 * Supplies the French wording for the console that edits REZA parameters by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * Labels and the field hint use the infinitive ("Saisir"), while the error toast addresses the
 * user with "Saisissez". The count 26 is fixed text in two strings, subtitle and categories.all.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'Console économique REZA',
  subtitle: 'Réglage des paramètres REZA en temps réel (26 réglages)',
  categories: {
    all: 'Tous les paramètres (26)',
    dev_fee: 'Création et prix',
    creator_share: 'Partage des revenus',
    cloud_service: 'Services cloud',
    lifecycle: 'Durée et expiration',
    vip_privilege: 'Avantages VIP',
  },
  enterNewValue: 'Saisir une nouvelle valeur…',
  cancel: 'Annuler',
  save: 'Enregistrer',
  tune: 'Régler',
  toastInvalidNumber: 'Saisissez un nombre valide',
  toastInvalidJson: 'Format JSON non valide',
  toastSuccess: 'Paramètre modifié et enregistré',
  toastFailed: 'Échec de la modification',
};
