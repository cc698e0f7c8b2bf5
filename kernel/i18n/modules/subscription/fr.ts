import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Gérer l’abonnement',
  manageHint: 'Modifiez-le ou annulez-le dans le store',
  manageFailed:
    'Votre abonnement n’est pas dans le store de cet appareil : gérez-le là où vous l’avez acheté',
  manageFailedCopied:
    'Le store ne s’est pas ouvert. Son adresse est copiée\u00a0: ouvrez-la dans un navigateur',
  // Backticks are required here; in ordinary quotes the ${address} part would show as literal
  // text.
  manageFailedAt: (address: string) => `Le store ne s’est pas ouvert. Rendez-vous sur ${address}`,
  cancelFirst: 'Annuler d’abord l’abonnement',
  deleteKeepsSubscription:
    'Supprimer votre compte ne met pas fin à l’abonnement du store. Annulez-le là-bas, sinon vous continuerez à payer.',
};
