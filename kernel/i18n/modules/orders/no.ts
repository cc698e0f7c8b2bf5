/*
 * Supplies the Norwegian wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {label} opens the copied message, so a capitalised field label fits there: 'Ordrenummer er
 * kopiert'. Keep both brace tokens unchanged.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Oppdaterer…',
  countReceipts: 'Ordrer: {count}',
  refreshBtn: 'Oppdater',
  refreshOrdersA11y: 'Oppdater ordrene dine',
  syncedToast: 'Ordrene dine er oppdatert',
  syncMissedToast: 'Kunne ikke hente ordrene dine. Prøv igjen',
  completed: 'Fullført',
  pending: 'Ikke fullført',
  receiptHeader: 'Kvittering',
  productLabel: 'Vare',
  orderIdLabel: 'Ordrenummer',
  tradeNoLabel: 'Transaksjonsnummer',
  channelLabel: 'Betalt med',
  settledAtLabel: 'Dato',
  entitlementLabel: 'Status',
  verifiedGranted: 'Betalt og lagt til',
  doneBtn: 'Ferdig',
  copiedToast: '{label} er kopiert',
  emptyTitle: 'Ingen kjøp ennå',
  emptyBody: 'Her vises kjøpene dine med ordrenummer.',
};
