/*
 * Italian texts for managing a store subscription, warning that payments go on if only the account
 * is deleted.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Gestisci abbonamento',
  manageHint: 'Modificalo o annullalo nello store',
  manageFailed:
    'Il tuo abbonamento non è nello store di questo dispositivo: gestiscilo dove l’hai acquistato',
  manageFailedCopied: 'Lo store non si è aperto. L’indirizzo è copiato: aprilo nel browser',
  // No full stop follows the address, so a reader who copies it by hand does not pick up a stray
  // character.
  manageFailedAt: (address: string) => `Lo store non si è aperto. Vai su ${address}`,
  cancelFirst: 'Annulla prima l’abbonamento',
  deleteKeepsSubscription:
    'Eliminare l’account non chiude l’abbonamento dello store. Annullalo lì, altrimenti continui a pagare.',
};
