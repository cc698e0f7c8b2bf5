import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '« {app} » souhaite utiliser le micro',
  camera: '« {app} » souhaite utiliser l’appareil photo',
  location: '« {app} » souhaite connaître votre position',
  clipboard: '« {app} » souhaite lire ce que vous avez copié',
  credits: '« {app} » souhaite utiliser vos crédits',
  onlyOnce: 'Si vous acceptez, la question ne sera plus posée pour cette app.',
  allow: 'Autoriser',
  deny: 'Refuser',
  linkTask: 'Laisser un lien utiliser « {app} » à votre place ?',
  typeStep: 'Saisir « {text} »',
  tapStep: 'Toucher « {name} »',
  useStep: 'Utiliser « {name} »',
  placeStep: 'Toucher un point de la page',
};
