/*
 * Turkish alert texts for store purchase problems, in the informal second person, with a title and
 * message for each case.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * {service} carries no case ending, which avoids a suffix that would have to change with the
 * vowels of the name put there.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Zaten senin',
  alreadyOwnedMsg:
    'Bunu mağazadan daha önce satın aldın. Burada kullanmak için satın alımlarını geri yükle.',
  skuNotFoundTitle: 'Kullanılamıyor',
  skuNotFoundMsg: 'Mağaza bunu şu anda sunmuyor. Daha sonra tekrar dene.',
  switchedAntomTitle: 'Burada mağaza üzerinden ödeme yapılamıyor',
  switchedAntomMsg: 'Bunun yerine kart veya cüzdanla ödeyebilirsin.',
  serviceUnavailableTitle: '{service} kullanılamıyor',
  serviceUnavailableMsg: '{service} bunu tamamlayamadı ({code}). Daha sonra tekrar dene.',
  okBtn: 'Tamam',
};
