/*
 * Supplies the Italian wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * The colon in copiedToast frees 'copiato' from agreeing with the label, so it also fits a
 * feminine one such as 'Data'.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Aggiorno…',
  countReceipts: 'Ordini: {count}',
  refreshBtn: 'Aggiorna',
  refreshOrdersA11y: 'Aggiorna i tuoi ordini',
  syncedToast: 'I tuoi ordini sono aggiornati',
  syncMissedToast: 'Ordini non raggiungibili. Riprova',
  completed: 'Concluso',
  pending: 'Non concluso',
  receiptHeader: 'Ricevuta',
  productLabel: 'Articolo',
  orderIdLabel: 'Numero d’ordine',
  tradeNoLabel: 'Numero di transazione',
  channelLabel: 'Pagato con',
  settledAtLabel: 'Data',
  entitlementLabel: 'Stato',
  verifiedGranted: 'Pagato e aggiunto',
  doneBtn: 'Fatto',
  copiedToast: '{label}: copiato',
  emptyTitle: 'Nessun acquisto',
  emptyBody: 'I tuoi acquisti appariranno qui con il numero d’ordine.',
};
