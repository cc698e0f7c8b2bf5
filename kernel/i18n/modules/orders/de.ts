/*
 * Supplies the German wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {count} and {label} are literal tokens, so translate around them. The colon form reads correctly
 * for one order too: a count of 1 gives 'Bestellungen: 1'.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Wird aktualisiert…',
  countReceipts: 'Bestellungen: {count}',
  refreshBtn: 'Aktualisieren',
  refreshOrdersA11y: 'Bestellungen aktualisieren',
  syncedToast: 'Deine Bestellungen sind aktuell',
  syncMissedToast: 'Bestellungen nicht erreichbar – versuche es noch einmal',
  completed: 'Bezahlt',
  pending: 'Nicht bezahlt',
  receiptHeader: 'Beleg',
  productLabel: 'Artikel',
  orderIdLabel: 'Bestellnummer',
  tradeNoLabel: 'Transaktionsnummer',
  channelLabel: 'Bezahlt mit',
  settledAtLabel: 'Datum',
  entitlementLabel: 'Status',
  verifiedGranted: 'Bezahlt und gutgeschrieben',
  doneBtn: 'Fertig',
  copiedToast: '{label} kopiert',
  emptyTitle: 'Noch keine Käufe',
  emptyBody: 'Hier erscheinen deine Käufe mit ihrer Bestellnummer.',
};
