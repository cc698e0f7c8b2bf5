/*
 * Arabic notice for a deleted account whose data partly stayed on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // The count stands in brackets, so the noun needn't agree with it.
  deleteDoneHeld: (items, others) =>
    `تم حذف الحساب. تعذّر على هذا الجهاز مسح: ${items}${others > 0 ? `، وأنواع أخرى من البيانات (${others})` : ''}. ستظهر مجددًا عند فتح التطبيق`,
};
