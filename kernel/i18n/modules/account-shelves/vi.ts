/*
 * Vietnamese notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // "loại" stays the same for 1 and 2.
  deleteDoneHeld: (items, others) =>
    `Đã xóa tài khoản. Thiết bị này không xóa được ${items}${others > 0 ? ` và ${others} loại dữ liệu khác` : ''}; chúng sẽ hiện lại khi mở ứng dụng lần sau`,
};
