/*
 * Turkish notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // Turkish keeps the singular after a number: "2 tür".
  deleteDoneHeld: (items, others) =>
    `Hesap silindi. Bu cihazdan temizlenemeyenler: ${items}${others > 0 ? ` ve ${others} tür veri daha` : ''}. Uygulama yeniden açılınca tekrar görünür`,
};
