/*
 * French benefits texts in the vous form, using the typographic apostrophe, which does not end a
 * single-quoted string as a straight one would.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Avantages de l’abonnement',
  tierPending: 'Vérification de votre formule…',
  tierUnreached: 'Impossible de vérifier votre formule',
  tierRetryUnreached: 'Toujours impossible de vérifier votre formule. Réessayez dans un instant',
};
