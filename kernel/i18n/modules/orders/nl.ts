/*
 * Supplies the Dutch wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {count} and {label} are literal tokens to keep as spelled. With the number after a colon,
 * 'Bestellingen: 1' needs no singular form.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Bijwerken…',
  countReceipts: 'Bestellingen: {count}',
  refreshBtn: 'Vernieuwen',
  refreshOrdersA11y: 'Je bestellingen vernieuwen',
  syncedToast: 'Je bestellingen zijn bijgewerkt',
  syncMissedToast: 'Je bestellingen zijn niet bereikbaar. Probeer het opnieuw',
  completed: 'Afgerond',
  pending: 'Niet afgerond',
  receiptHeader: 'Bon',
  productLabel: 'Artikel',
  orderIdLabel: 'Bestelnummer',
  tradeNoLabel: 'Transactienummer',
  channelLabel: 'Betaald met',
  settledAtLabel: 'Datum',
  entitlementLabel: 'Status',
  verifiedGranted: 'Betaald en toegevoegd',
  doneBtn: 'Klaar',
  copiedToast: '{label} gekopieerd',
  emptyTitle: 'Nog geen aankopen',
  emptyBody: 'Hier zie je wat je koopt, met het bestelnummer.',
};
