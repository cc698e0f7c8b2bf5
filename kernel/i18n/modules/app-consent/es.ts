/*
 * Holds the Spanish wording for an app's permission requests, the possible answers, and the
 * actions a link would take.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * The question in onTime is explained by onTimeWhy, which gives the one-hour delay and announces
 * the settings screen, so the two should change together. Braced tokens stay untranslated.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '«{app}» quiere usar el micrófono',
  camera: '«{app}» quiere usar la cámara',
  location: '«{app}» quiere saber dónde estás',
  clipboard: '«{app}» quiere leer lo que has copiado',
  credits: '«{app}» quiere usar tus créditos',
  onlyOnce: 'Si lo permites, no se te volverá a preguntar para esta app.',
  allow: 'Permitir',
  deny: 'No permitir',
  linkTask: '¿Dejar que un enlace use «{app}» por ti?',
  typeStep: 'Escribir «{text}»',
  tapStep: 'Tocar «{name}»',
  useStep: 'Usar «{name}»',
  placeStep: 'Tocar un punto de la página',
  notifications: '«{app}» quiere enviarte recordatorios',
  onTime: '¿Recibir los recordatorios a tiempo?',
  onTimeWhy:
    'Si no, pueden llegar hasta una hora tarde. Permítelo en los ajustes que se abrirán ahora.',
};
