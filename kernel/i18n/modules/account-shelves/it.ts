/*
 * Italian notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // 1 gives "altro tipo", 2 gives "altri tipi"; 0 drops the part.
  deleteDoneHeld: (items, others) =>
    `Account eliminato. Questo dispositivo non è riuscito a cancellare ${items}${others > 0 ? ` e ${others} ${others === 1 ? 'altro tipo' : 'altri tipi'} di dati` : ''}: riappariranno al prossimo avvio`,
};
