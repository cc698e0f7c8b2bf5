/*
 * Holds the Hindi texts for the result of a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Stripe से भुगतान',
  checking: 'आपके भुगतान की जाँच हो रही है…',
  paid: 'भुगतान की पुष्टि हो गई',
  // An amount such as '$5.00' gives 'भुगतान: $5.00', with the digits left as passed.
  paidSum: (sum: string) => `भुगतान: ${sum}`,
  paidBody: 'आपके क्रेडिट और सदस्यता तैयार हैं। धन्यवाद!',
  cancelled: 'भुगतान रद्द किया गया',
  cancelledBody: 'कोई पैसा नहीं कटा। आप कभी भी फिर से चुन सकते हैं।',
};
