/*
 * Traditional Chinese status lines for a running purchase or restore.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: { checkout: '商店裡還有一筆購買正在進行', restore: '正在恢復你的購買' },
};
