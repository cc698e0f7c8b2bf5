/*
 * Spanish notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // With others at 0 the sentence goes from items to the colon.
  deleteDoneHeld: (items, others) =>
    `Cuenta eliminada. Este dispositivo no pudo borrar ${items}${others > 0 ? ` y ${others} ${others === 1 ? 'tipo' : 'tipos'} más de datos` : ''}: volverá a aparecer al abrir la app`,
};
