import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitNetworkError: 'Pointage impossible. Vérifiez votre connexion et réessayez',
  habitAlreadyDone: 'Vous avez déjà pointé aujourd’hui',
  habitCheckinSuccess: 'Pointage enregistré',
  focusUnconfirmed: 'Votre temps de concentration n’a pas pu être confirmé',
  focusSuccess: 'Temps de concentration enregistré',
  actionFailed: 'Cela n’a pas fonctionné. Réessayez',
  taskUnconfirmed: 'Votre tâche terminée n’a pas pu être confirmée',
  taskSuccess: 'Tâche terminée',
  noteFailed: 'Impossible d’enregistrer la note dans le cloud',
  noteSynced: 'Note enregistrée dans le cloud',
  confirm: 'OK',
  cancel: 'Annuler',
  pleaseSelect: 'Choisissez une option',
  pleaseEnter: 'Saisissez du texte',
  biometricPrompt: 'Confirmez votre identité',
  biometricFallback: 'Utiliser le verrouillage de l’écran',
  signInRequired: 'Connectez-vous pour continuer',
  checkinServerFailed: 'Pointage impossible. Réessayez',
  actionSubmitFailed: 'Envoi impossible. Réessayez',
  serverFormatError: 'Un problème est survenu de notre côté. Réessayez plus tard',
  networkNotConnected: 'Vous êtes hors ligne. Vérifiez votre connexion',
  noteTitle: 'Note rapide',
  describeImage:
    'Analysez et décrivez en détail les informations clés, les sujets et la scène de cette image.',
  alarms: 'Rappels',
  silentAlarms: 'Rappels silencieux',
  saveImage: 'Enregistrer l’image',
};
