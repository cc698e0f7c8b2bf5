/*
 * Arabic status lines for a store purchase or a restore still in progress.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'ما زالت عملية شراء جارية في المتجر',
    restore: 'ما زالت مشترياتك قيد الاستعادة',
  },
};
