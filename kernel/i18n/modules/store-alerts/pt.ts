/*
 * Portuguese alert texts for store purchase problems, using "você" and calling the store "loja",
 * as the subscription texts do.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * The markers {service} and {code} are part of the string value; translating the words inside the
 * braces would make them differ from English.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Já é seu',
  alreadyOwnedMsg: 'Você já comprou isto na loja. Restaure suas compras para usar aqui.',
  skuNotFoundTitle: 'Indisponível',
  skuNotFoundMsg: 'A loja não oferece isto no momento. Tente mais tarde.',
  switchedAntomTitle: 'Não dá para pagar pela loja aqui',
  switchedAntomMsg: 'Você pode pagar com cartão ou carteira digital.',
  serviceUnavailableTitle: '{service} não está disponível',
  serviceUnavailableMsg: '{service} não conseguiu concluir isto ({code}). Tente mais tarde.',
  okBtn: 'OK',
};
