/*
 * French texts for quick actions and device features, with typographic apostrophes that leave the
 * single-quoted strings intact.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * Messages to the user take the vous form, as in “Connectez-vous”, while describeImage uses the tu
 * imperative “Analyse et décris”. That string is a request to describe a picture instead of a
 * notice to the user, so its different form of address should not be levelled by accident.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Déjà coché aujourd’hui',
  habitCheckinSuccess: 'Habitude cochée',
  focusSuccess: 'Temps de concentration enregistré',
  taskSuccess: 'Tâche terminée',
  noteFailed: 'Impossible d’enregistrer la note dans le cloud',
  noteSynced: 'Note enregistrée dans le cloud',
  confirm: 'OK',
  cancel: 'Annuler',
  pleaseSelect: 'Choisissez une option',
  biometricPrompt: 'Confirmez votre identité',
  biometricFallback: 'Utiliser le verrouillage de l’écran',
  signInRequired: 'Connectez-vous pour continuer',
  actionSubmitFailed: 'Envoi impossible. Réessayez',
  serverFormatError: 'Un problème est survenu de notre côté. Réessayez plus tard',
  networkNotConnected: 'Vous êtes hors ligne. Vérifiez votre connexion',
  noteTitle: 'Note rapide',
  describeImage:
    'Analyse et décris en détail les informations clés, les sujets et la scène de cette image.',
  alarms: 'Rappels',
  silentAlarms: 'Rappels silencieux',
  saveImage: 'Enregistrer l’image',
};
