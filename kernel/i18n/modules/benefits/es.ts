/*
 * Spanish benefits texts addressing the user as tú; the repeated failure asks for another try,
 * while the first just reports it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Ventajas de la membresía',
  tierPending: 'Comprobando tu nivel',
  tierUnreached: 'No se pudo comprobar tu nivel',
  tierRetryUnreached: 'Seguimos sin poder comprobar tu nivel. Inténtalo de nuevo en un momento',
};
