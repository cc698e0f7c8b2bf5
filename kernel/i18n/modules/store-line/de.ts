/*
 * German status lines saying that a store purchase or restore is still running.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'Im Store läuft noch ein Kauf',
    restore: 'Deine Käufe werden noch wiederhergestellt',
  },
};
