/*
 * Spanish texts for managing a store subscription and for explaining that it outlives a deleted
 * account.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Gestionar suscripción',
  manageHint: 'Cámbiala o cancélala en la tienda',
  manageFailed:
    'Tu suscripción no está en la tienda de este dispositivo: gestiónala donde la compraste',
  manageFailedCopied: 'La tienda no se abrió. Su dirección está copiada: ábrela en un navegador',
  // The address is inserted exactly as passed, so an empty string would leave the sentence ending
  // after "Ve a" with nowhere to go.
  manageFailedAt: (address: string) => `La tienda no se abrió. Ve a ${address}`,
  cancelFirst: 'Cancelar antes la suscripción',
  deleteKeepsSubscription:
    'Eliminar la cuenta no termina la suscripción de la tienda. Cancélala allí o seguirás pagando.',
};
