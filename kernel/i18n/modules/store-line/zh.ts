/*
 * Simplified Chinese status lines for a running purchase or restore.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: { checkout: '商店里还有一笔购买正在进行', restore: '正在恢复你的购买' },
};
