/*
 * Supplies the French texts for the credit usage list, structured after the English table without
 * loading it at runtime.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Crédits utilisés',
  allApps: 'Toutes les apps',
  filter: 'Afficher une seule app',
  defaultApp: 'App',
  appRefine: 'Amélioration d’app',
  payPerUse: 'À l’usage',
  credits: 'crédits',
  credit: 'crédit',
  promptPrefix: 'Votre demande\u00a0:',
  justNow: 'À l’instant',
  minutesAgo: 'il y a {count} min',
  hoursAgo: 'il y a {count} h',
  expired: 'Expiré',
  validUntil: 'Jusqu’au {date} ({days} jours)',
  spent: 'Crédits utilisés',
  refines: 'Améliorations',
  apps: 'Apps',
  emptyTitle: 'Rien d’utilisé pour l’instant',
  emptyBody: 'Tout ce qui coûte des crédits apparaît ici.',
  clear: 'Effacer',
  clearTitle: 'Effacer toute la liste\u00a0?',
  clearOneTitle: 'Effacer la liste de {name}\u00a0?',
  clearBody: 'Elle disparaît de cet appareil. Votre solde ne change pas.',
  prices: 'Paiement à l’usage · Voir les tarifs',
};
