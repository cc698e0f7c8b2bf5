/*
 * Japanese status lines for a purchase or restore in progress.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: { checkout: 'ストアで購入手続きが進行中です', restore: '購入を復元しています' },
};
