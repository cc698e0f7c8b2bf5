/*
 * Supplies the Indonesian wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * One phrase, "Masa berlaku", covers both duration and expiry for the lifecycle category. The
 * count 26 is literal in subtitle and categories.all, so neither follows a change by itself.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'Konsol ekonomi REZA',
  subtitle: 'Atur nilai REZA secara langsung (26 pengaturan)',
  categories: {
    all: 'Semua nilai (26)',
    dev_fee: 'Pengembangan & harga',
    creator_share: 'Bagi hasil',
    cloud_service: 'Layanan cloud',
    lifecycle: 'Masa berlaku',
    vip_privilege: 'Keuntungan VIP',
  },
  enterNewValue: 'Masukkan nilai baru…',
  cancel: 'Batal',
  save: 'Simpan',
  tune: 'Atur',
  toastInvalidNumber: 'Masukkan angka yang benar',
  toastInvalidJson: 'Format JSON salah',
  toastSuccess: 'Nilai diubah dan disimpan',
  toastFailed: 'Gagal mengubah',
};
