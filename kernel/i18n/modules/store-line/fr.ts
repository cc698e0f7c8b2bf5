/*
 * French status lines for a purchase or a restore that has not finished.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'Un achat est encore en cours dans le store',
    restore: 'Vos achats sont en cours de restauration',
  },
};
