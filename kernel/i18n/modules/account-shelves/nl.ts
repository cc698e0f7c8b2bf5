/*
 * Dutch notice that the account is gone but some local data is not.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // Only the noun changes: "1 andere soort", "2 andere soorten".
  deleteDoneHeld: (items, others) =>
    `Account verwijderd. Dit apparaat kon niet wissen: ${items}${others > 0 ? ` en ${others} andere ${others === 1 ? 'soort' : 'soorten'} gegevens` : ''}. Bij de volgende start is dat er weer`,
};
