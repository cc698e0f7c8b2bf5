/*
 * Indonesian texts for managing a store subscription and cancelling it before an account is
 * deleted.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Kelola langganan',
  manageHint: 'Ubah atau batalkan di toko',
  manageFailed: 'Langgananmu tidak ada di toko perangkat ini. Kelola di tempat kamu membelinya',
  manageFailedCopied: 'Toko tidak terbuka. Alamatnya sudah disalin, buka di browser',
  // Shows the address in the message itself, while manageFailedCopied leaves it out and relies on
  // it having been copied.
  manageFailedAt: (address: string) => `Toko tidak terbuka. Buka ${address}`,
  cancelFirst: 'Batalkan langganan dulu',
  deleteKeepsSubscription:
    'Menghapus akun tidak menghentikan langganan di toko. Batalkan di sana, atau kamu akan terus membayar.',
};
