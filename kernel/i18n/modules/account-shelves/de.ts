/*
 * German notice that the account is gone but some local data is not.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // One more gives "1 weitere Art", two give "2 weitere Arten".
  deleteDoneHeld: (items, others) =>
    `Konto gelöscht. Nicht löschen ließ sich auf diesem Gerät: ${items}${others > 0 ? ` und ${others} weitere ${others === 1 ? 'Art' : 'Arten'} von Daten` : ''}. Beim nächsten Start ist das wieder da`,
};
