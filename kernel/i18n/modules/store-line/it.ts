/*
 * Italian status lines for store work in progress, one for buying, one for restoring.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'C’è ancora un acquisto in corso nello store',
    restore: 'I tuoi acquisti sono in fase di ripristino',
  },
};
