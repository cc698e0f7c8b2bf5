/*
 * Supplies the Swedish subscription texts, with three separate messages for a failed attempt to
 * manage the subscription: it belongs to another store, the address was copied, or the address is
 * shown.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Hantera prenumeration',
  manageHint: 'Ändra eller avsluta den i butiken',
  manageFailed:
    'Din prenumeration finns inte i den här enhetens butik – hantera den där du köpte den',
  manageFailedCopied: 'Butiken öppnades inte. Adressen är kopierad, öppna den i en webbläsare',
  // The address is inserted unchanged and ends the sentence without a full stop.
  manageFailedAt: (address: string) => `Butiken öppnades inte. Gå till ${address}`,
  cancelFirst: 'Avsluta prenumerationen först',
  deleteKeepsSubscription:
    'Prenumerationen i butiken upphör inte när du raderar kontot. Avsluta den där, annars fortsätter du betala.',
};
