/*
 * Words the top-up button and names the credit unit.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const WALLET_TEXTS = defineTexts('wallet', {
  topUp: 'Top up ›',
  creditUnitName: 'credits',
});
