/*
 * Holds the Indonesian texts for a Stripe payment; the cancelled message promises no charge, so it
 * suits only a checkout that ended unpaid.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Pembayaran Stripe',
  checking: 'Memeriksa pembayaranmu…',
  paid: 'Pembayaran dikonfirmasi',
  paidSum: (sum: string) => `Dibayar: ${sum}`,
  paidBody: 'Kredit dan keanggotaanmu siap dipakai. Terima kasih!',
  cancelled: 'Pembayaran dibatalkan',
  cancelledBody: 'Tidak ada biaya yang ditagih. Kamu bisa memilih lagi kapan saja.',
};
