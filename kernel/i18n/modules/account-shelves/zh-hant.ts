/*
 * Traditional Chinese notice for an account deletion that left local data.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // With others at 0, items runs straight into the comma.
  deleteDoneHeld: (items, others) =>
    `帳號已刪除，但此裝置無法清除${items}${others > 0 ? `和另外 ${others} 類資料` : ''}，下次啟動時會再次出現`,
};
