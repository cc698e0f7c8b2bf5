/*
 * Simplified Chinese notice for an account deletion that left local data.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // others at 2 adds 和另外 2 类数据 after items.
  deleteDoneHeld: (items, others) =>
    `账号已注销，但本机无法清除${items}${others > 0 ? `和另外 ${others} 类数据` : ''}，下次启动时会再次出现`,
};
