/*
 * Russian notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // The bracketed count avoids the noun forms Russian needs after numbers.
  deleteDoneHeld: (items, others) =>
    `Аккаунт удалён. На этом устройстве не удалось стереть: ${items}${others > 0 ? `, другие виды данных (${others})` : ''}. При следующем запуске это появится снова`,
};
