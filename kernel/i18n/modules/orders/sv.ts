/*
 * Supplies the Swedish wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * The verb form 'har kopierats' does not change with the label's gender, so 'Ordernummer' and
 * 'Artikel' both fit in front of it.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Uppdaterar…',
  countReceipts: 'Ordrar: {count}',
  refreshBtn: 'Uppdatera',
  refreshOrdersA11y: 'Uppdatera dina ordrar',
  syncedToast: 'Dina ordrar är uppdaterade',
  syncMissedToast: 'Det gick inte att hämta dina ordrar. Försök igen',
  completed: 'Slutförd',
  pending: 'Inte slutförd',
  receiptHeader: 'Kvitto',
  productLabel: 'Artikel',
  orderIdLabel: 'Ordernummer',
  tradeNoLabel: 'Transaktionsnummer',
  channelLabel: 'Betalat med',
  settledAtLabel: 'Datum',
  entitlementLabel: 'Status',
  verifiedGranted: 'Betalt och tillagt',
  doneBtn: 'Klar',
  copiedToast: '{label} har kopierats',
  emptyTitle: 'Inga köp än',
  emptyBody: 'Här visas dina köp med ordernummer.',
};
