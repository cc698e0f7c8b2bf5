import { defineTexts } from '@/kernel/i18n/define-texts';

export const LINKS_TEXTS = defineTexts('links', {
  // On the way back from a web cashier.
  paySuccess: 'Payment confirmed',
  checkingOrder: 'Your order is still being checked',
  returnedApp: 'Back in Orvanta',
  // A link leads to content that can't be opened.
  contentAway: 'This content can’t be opened right now',
  legalLinkFailed: 'That page would not open — try again in a moment',
  legalLinkFailedCopied: 'That page would not open — its address is copied, open it in a browser',
  legalLinkFailedAt: (address: string) => `That page would not open — go to ${address}`,
});
