/*
 * Dutch texts for managing a store subscription, covering the case where it was bought through a
 * different store than this device's.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Abonnement beheren',
  manageHint: 'Wijzig of stop het in de store',
  manageFailed:
    'Je abonnement staat niet in de store van dit apparaat. Beheer het waar je het hebt gekocht',
  manageFailedCopied: 'De store ging niet open. Het adres is gekopieerd, open het in een browser',
  // Only the address varies; the opening sentence repeats the one in manageFailedCopied, so reword
  // the two together.
  manageFailedAt: (address: string) => `De store ging niet open. Ga naar ${address}`,
  cancelFirst: 'Eerst abonnement opzeggen',
  deleteKeepsSubscription:
    'Je abonnement in de store stopt niet als je je account verwijdert. Zeg het daar op, anders blijf je betalen.',
};
