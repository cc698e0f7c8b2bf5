/*
 * Indonesian texts for order numbers on this device and for the messages that follow a payment.
 * Each function returns one complete line, so callers don't have to join words themselves.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Pesanan ${reference}`,
  withRefCopied: (text, reference) => `${text} · Pesanan ${reference} (disalin)`,
  lastOrder: 'Pesanan terakhir',
  lastOrderAt: (when) => `${when} · ketuk untuk menyalin nomor pesanan`,
  // Testing the time first avoids printing 'undefined' or an empty gap between the two dots.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · ketuk untuk menyalin nomor pesanan`
      : `${name} · ketuk untuk menyalin nomor pesanan`,
  lastOrderHint:
    'Ketuk untuk menyalin nomor pesanan, lalu sebutkan saat bertanya tentang pembelian ini',
  lastOrderCopied: 'Nomor pesanan disalin',
  lastOrderCopy: 'Salin',
  // The noun keeps the same form after any number, so 1 and 5 share this sentence; historyTaken
  // needs no branch for the same reason.
  historyCount: (count) => `${count} nomor pesanan terakhir disimpan di perangkat ini`,
  historyHint: 'Ketuk sebuah baris untuk menyalin nomor pesanannya',
  orderRefLine: (reference, when) =>
    when ? `Pesanan ${reference} · ${when}` : `Pesanan ${reference}`,
  // Puts a name before a line built beforehand, such as one in the shape orderRefLine returns.
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Salin semua nomor pesanan',
  historyTaken: (count) => `${count} nomor pesanan disalin`,
  historyTakeFailed: 'Gagal menyalin. Ketuk sebuah baris untuk menyalin nomornya',
  landedCredits: (amount, unit) => `${amount} ${unit} ditambahkan`,
  landedTier: (tier) => `${tier} sudah aktif`,
  paidNotYours: 'Pembayaran selesai. Pembelian ini milik akun yang kamu pakai sebelumnya',
  paidAsGuest: 'Kamu membayar sebelum masuk. Keluar dari akun untuk memakainya',
  paidElsewhere: 'Pembayaran selesai. Pembelian ini milik akun yang memesannya',
};
