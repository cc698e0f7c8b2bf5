/*
 * Indonesian alert texts for store purchase problems, in the informal "kamu" form, with each title
 * paired to a longer message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * The type import is erased at compile time, so using this table does not load the English
 * strings; only the shape is borrowed.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Sudah milikmu',
  alreadyOwnedMsg: 'Kamu sudah membeli ini di toko. Pulihkan pembelian untuk memakainya di sini.',
  skuNotFoundTitle: 'Tidak tersedia',
  skuNotFoundMsg: 'Toko belum menawarkan ini sekarang. Coba lagi nanti.',
  switchedAntomTitle: 'Pembayaran lewat toko tidak bisa di sini',
  switchedAntomMsg: 'Kamu bisa membayar dengan kartu atau dompet digital.',
  serviceUnavailableTitle: '{service} tidak tersedia',
  serviceUnavailableMsg: '{service} tidak dapat menyelesaikan ini ({code}). Coba lagi nanti.',
  okBtn: 'OK',
};
