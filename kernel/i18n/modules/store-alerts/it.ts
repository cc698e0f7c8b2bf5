/*
 * Italian titles and messages for store purchase problems, addressing the user as "tu" and leaving
 * "store" untranslated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * {service} is used without an article or preposition before it, so the sentences read the same
 * whatever name takes its place; keep that when rewording.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'È già tuo',
  alreadyOwnedMsg: 'Lo hai già acquistato nello store. Ripristina gli acquisti per usarlo qui.',
  skuNotFoundTitle: 'Non disponibile',
  skuNotFoundMsg: 'Al momento lo store non lo offre. Riprova più tardi.',
  switchedAntomTitle: 'Qui non si può pagare con lo store',
  switchedAntomMsg: 'Puoi pagare con carta o portafoglio digitale.',
  serviceUnavailableTitle: '{service} non è disponibile',
  serviceUnavailableMsg:
    '{service} non ha potuto completare l’operazione ({code}). Riprova più tardi.',
  okBtn: 'OK',
};
