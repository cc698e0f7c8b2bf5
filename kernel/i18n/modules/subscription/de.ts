/*
 * German texts for managing or cancelling a store subscription, with a warning that deleting the
 * account does not stop payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Abo verwalten',
  manageHint: 'Im Store ändern oder kündigen',
  manageFailed:
    'Dein Abo ist nicht im Store dieses Geräts – verwalte es dort, wo du es gekauft hast',
  manageFailedCopied: 'Der Store ging nicht auf. Seine Adresse ist kopiert, öffne sie im Browser',
  // Unlike manageFailedCopied, which says the address is already copied, this one prints it for
  // the user to go to.
  manageFailedAt: (address: string) => `Der Store ging nicht auf. Geh zu ${address}`,
  cancelFirst: 'Erst das Abo kündigen',
  deleteKeepsSubscription:
    'Ein Abo im Store endet nicht mit deinem Konto. Kündige es dort, sonst zahlst du weiter.',
};
