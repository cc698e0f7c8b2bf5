/*
 * French notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  deleteDoneHeld: (items, others) =>
    `Compte supprimé. Cet appareil n’a pas pu effacer ${items}${others > 0 ? ` et ${others} ${others === 1 ? 'autre type' : 'autres types'} de données` : ''}\u00a0: cela réapparaîtra au prochain lancement`,
};
