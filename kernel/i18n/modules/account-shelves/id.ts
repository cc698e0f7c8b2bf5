/*
 * Indonesian notice that the account is deleted but local data remains.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // Nouns don't change after a number, so "2 jenis" needs no plural.
  deleteDoneHeld: (items, others) =>
    `Akun dihapus. Perangkat ini tidak bisa membersihkan ${items}${others > 0 ? ` dan ${others} jenis data lain` : ''}; semuanya muncul lagi saat aplikasi dibuka`,
};
