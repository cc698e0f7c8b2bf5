/*
 * Dutch status lines saying a store purchase or restore has not finished yet.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'Er loopt nog een aankoop in de store',
    restore: 'Je aankopen worden nog hersteld',
  },
};
