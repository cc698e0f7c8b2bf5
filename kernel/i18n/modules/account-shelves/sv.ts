/*
 * Swedish notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // 1 gives "annan sorts", 2 gives "andra sorters".
  deleteDoneHeld: (items, others) =>
    `Kontot är raderat. Enheten kunde inte rensa: ${items}${others > 0 ? ` och ${others} ${others === 1 ? 'annan sorts' : 'andra sorters'} data` : ''}. Det är tillbaka vid nästa start`,
};
