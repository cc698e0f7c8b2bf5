/*
 * Supplies the French wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Mise à jour…',
  countReceipts: 'Commandes\u00a0: {count}',
  refreshBtn: 'Actualiser',
  refreshOrdersA11y: 'Actualiser vos commandes',
  syncedToast: 'Vos commandes sont à jour',
  syncMissedToast: 'Commandes inaccessibles, réessayez',
  completed: 'Réglée',
  pending: 'Non réglée',
  receiptHeader: 'Reçu',
  productLabel: 'Article',
  orderIdLabel: 'Numéro de commande',
  tradeNoLabel: 'Numéro de transaction',
  channelLabel: 'Payé avec',
  settledAtLabel: 'Date',
  entitlementLabel: 'État',
  verifiedGranted: 'Payé et ajouté',
  doneBtn: 'Terminé',
  copiedToast: '{label}\u00a0: copié',
  emptyTitle: 'Aucun achat',
  emptyBody: 'Vos achats et leur numéro de commande s’afficheront ici.',
};
