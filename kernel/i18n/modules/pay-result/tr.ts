/*
 * Holds the Turkish texts for the result of a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Stripe ile ödeme',
  checking: 'Ödemen kontrol ediliyor…',
  paid: 'Ödeme onaylandı',
  // Placing the sum after a colon spares it a case ending.
  paidSum: (sum: string) => `Ödenen: ${sum}`,
  paidBody: 'Kredilerin ve üyeliğin hazır. Teşekkürler!',
  cancelled: 'Ödeme iptal edildi',
  cancelledBody: 'Senden ücret alınmadı. İstediğin zaman yeniden seçebilirsin.',
};
