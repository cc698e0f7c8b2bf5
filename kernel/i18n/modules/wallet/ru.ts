/*
 * Holds the Russian wallet labels, with the credit unit abbreviated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WALLET_TEXTS } from './en';

export const wallet: TextsOf<typeof WALLET_TEXTS> = {
  topUp: 'Пополнить ›',
  creditUnitName: 'кр.',
};
