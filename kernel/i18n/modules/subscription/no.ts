/*
 * Norwegian texts for managing a store subscription, with a warning that it must be ended in the
 * store, not by deleting the account.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Administrer abonnement',
  manageHint: 'Endre eller avslutt det i butikken',
  manageFailed:
    'Abonnementet ditt er ikke i butikken på denne enheten – administrer det der du kjøpte det',
  manageFailedCopied: 'Butikken åpnet seg ikke. Adressen er kopiert, åpne den i en nettleser',
  // Returns a finished sentence, so the caller supplies the address and has no marker left to
  // replace.
  manageFailedAt: (address: string) => `Butikken åpnet seg ikke. Gå til ${address}`,
  cancelFirst: 'Avslutt abonnementet først',
  deleteKeepsSubscription:
    'Abonnementet i butikken stopper ikke når du sletter kontoen. Avslutt det der, ellers betaler du videre.',
};
