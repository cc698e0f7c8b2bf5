/*
 * English alert texts for store purchase problems, and the source whose type the other languages'
 * tables are declared against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * A key added or renamed here has to be carried into each translation, and so do the {service} and
 * {code} markers.
 */
export const STORE_ALERTS_TEXTS = defineTexts('storeAlerts', {
  alreadyOwnedTitle: 'Already yours',
  alreadyOwnedMsg:
    'You have already bought this in the store. Restore your purchases to use it here.',
  skuNotFoundTitle: 'Not available',
  skuNotFoundMsg: 'The store doesn’t offer this right now. Try again later.',
  switchedAntomTitle: 'The store can’t take payments here',
  switchedAntomMsg: 'You can pay by card or wallet instead.',
  serviceUnavailableTitle: '{service} isn’t available',
  serviceUnavailableMsg: '{service} didn’t complete this ({code}). Try again later.',
  okBtn: 'OK',
});
