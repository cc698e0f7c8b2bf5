/*
 * Holds the French wording for permission requests, their answers, and the steps a link would
 * perform in an app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '«\u00a0{app}\u00a0» souhaite utiliser le micro',
  camera: '«\u00a0{app}\u00a0» souhaite utiliser l’appareil photo',
  location: '«\u00a0{app}\u00a0» souhaite connaître votre position',
  clipboard: '«\u00a0{app}\u00a0» souhaite lire ce que vous avez copié',
  credits: '«\u00a0{app}\u00a0» souhaite utiliser vos crédits',
  onlyOnce: 'Si vous acceptez, la question ne sera plus posée pour cette app.',
  allow: 'Autoriser',
  deny: 'Refuser',
  linkTask: 'Laisser un lien utiliser «\u00a0{app}\u00a0» à votre place\u00a0?',
  typeStep: 'Saisir «\u00a0{text}\u00a0»',
  tapStep: 'Appuyer sur «\u00a0{name}\u00a0»',
  useStep: 'Utiliser «\u00a0{name}\u00a0»',
  placeStep: 'Appuyer sur un point de la page',
  notifications: '«\u00a0{app}\u00a0» souhaite vous envoyer des rappels',
  onTime: 'Recevoir les rappels à l’heure\u00a0?',
  onTimeWhy:
    'Sinon, ils peuvent arriver avec jusqu’à une heure de retard. Autorisez-le dans les paramètres qui vont s’ouvrir.',
};
