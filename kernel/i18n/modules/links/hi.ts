/*
 * Hindi messages for payment results, returning to the app and unavailable content, using polite
 * आपके.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'भुगतान की पुष्टि हो गई',
  checkingOrder: 'आपके ऑर्डर की जाँच अभी जारी है',
  returnedApp: 'Orvanta में वापसी हो गई',
  contentAway: 'यह सामग्री अभी नहीं खुल सकती',
};
