/*
 * English subscription texts, the source of the type that the translations are declared with.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const SUBSCRIPTION_TEXTS = defineTexts('subscription', {
  manage: 'Manage subscription',
  manageHint: 'Change or cancel it in the store',
  manageFailed: 'Your subscription isn’t in this device’s store — manage it where you bought it',
  manageFailedCopied: 'The store didn’t open — its address is copied, open it in a browser',
  // A function rather than a string, because the address is known only at call time; translations
  // need the same one-argument form.
  manageFailedAt: (address: string) => `The store didn’t open — go to ${address}`,
  cancelFirst: 'Cancel subscription first',
  deleteKeepsSubscription:
    'Deleting your account doesn’t end a subscription in the store. Cancel it there, or you’ll keep paying.',
});
