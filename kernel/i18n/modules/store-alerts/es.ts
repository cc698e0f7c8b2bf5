/*
 * Spanish titles and messages for store purchase problems, using the informal "tú" and pointing to
 * the next step: restore, retry or pay another way.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * {service} appears in both the title and the message of its alert, {code} in the message alone,
 * just as in English.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Ya es tuyo',
  alreadyOwnedMsg: 'Ya lo compraste en la tienda. Restaura tus compras para usarlo aquí.',
  skuNotFoundTitle: 'No disponible',
  skuNotFoundMsg: 'La tienda no ofrece esto ahora mismo. Inténtalo más tarde.',
  switchedAntomTitle: 'Aquí no se puede pagar con la tienda',
  switchedAntomMsg: 'Puedes pagar con tarjeta o monedero electrónico.',
  serviceUnavailableTitle: '{service} no está disponible',
  serviceUnavailableMsg: '{service} no pudo completar la operación ({code}). Inténtalo más tarde.',
  okBtn: 'Aceptar',
};
