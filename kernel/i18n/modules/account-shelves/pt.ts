/*
 * Portuguese notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // others counts kinds beyond those in items: "e mais 2 tipos".
  deleteDoneHeld: (items, others) =>
    `Conta excluída. Este aparelho não conseguiu apagar ${items}${others > 0 ? ` e mais ${others} ${others === 1 ? 'tipo' : 'tipos'} de dados` : ''}: isso volta a aparecer na próxima abertura`,
};
