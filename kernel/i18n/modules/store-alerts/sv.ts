/*
 * Swedish alert texts for store purchase problems, with a short title and a message that names the
 * way forward.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * switchedAntomMsg offers card or wallet as the alternative to the store, so it makes sense only
 * together with the title that rules store payment out.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Redan ditt',
  alreadyOwnedMsg:
    'Du har redan köpt det här i butiken. Återställ dina köp för att använda det här.',
  skuNotFoundTitle: 'Inte tillgängligt',
  skuNotFoundMsg: 'Butiken erbjuder inte det här just nu. Försök igen senare.',
  switchedAntomTitle: 'Det går inte att betala via butiken här',
  switchedAntomMsg: 'Du kan betala med kort eller plånbok i stället.',
  serviceUnavailableTitle: '{service} är inte tillgängligt',
  serviceUnavailableMsg: '{service} kunde inte slutföra det här ({code}). Försök igen senare.',
  okBtn: 'OK',
};
