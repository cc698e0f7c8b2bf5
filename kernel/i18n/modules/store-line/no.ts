/*
 * Norwegian status lines for a store purchase or restore that is still running.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'Et kjøp pågår fortsatt i butikken',
    restore: 'Kjøpene dine gjenopprettes fortsatt',
  },
};
