/*
 * Norwegian notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // Both words change: "1 annen type", "2 andre typer".
  deleteDoneHeld: (items, others) =>
    `Kontoen er slettet. Enheten kunne ikke fjerne: ${items}${others > 0 ? ` og ${others} ${others === 1 ? 'annen type' : 'andre typer'} data` : ''}. Det er tilbake ved neste oppstart`,
};
