/*
 * Spanish texts of the AI consent question; the body gives the reason, and agree names both
 * consent and sending.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: '¿Enviar a la IA?',
  body: 'Has desactivado la opción de compartir con el servicio de IA. Para responder, tiene que leer tu mensaje.',
  agree: 'Aceptar y enviar',
};
