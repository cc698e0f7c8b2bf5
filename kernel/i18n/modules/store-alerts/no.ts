/*
 * Norwegian titles and messages for store purchase problems, addressing the user as "du" and
 * translating the store as "butikken".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * The alreadyOwned message depends on a restore: it tells the buyer that the earlier purchase
 * becomes usable here only after that step.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Allerede ditt',
  alreadyOwnedMsg:
    'Du har allerede kjøpt dette i butikken. Gjenopprett kjøpene for å bruke det her.',
  skuNotFoundTitle: 'Ikke tilgjengelig',
  skuNotFoundMsg: 'Butikken tilbyr ikke dette nå. Prøv igjen senere.',
  switchedAntomTitle: 'Du kan ikke betale via butikken her',
  switchedAntomMsg: 'Du kan betale med kort eller lommebok i stedet.',
  serviceUnavailableTitle: '{service} er ikke tilgjengelig',
  serviceUnavailableMsg: '{service} kunne ikke fullføre dette ({code}). Prøv igjen senere.',
  okBtn: 'OK',
};
