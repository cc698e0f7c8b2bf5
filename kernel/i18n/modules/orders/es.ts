/*
 * Supplies the Spanish wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * The colon in copiedToast keeps 'copiado' from having to agree with the label, so feminine
 * 'Fecha' works as well as 'Número de pedido'.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Actualizando…',
  countReceipts: 'Pedidos: {count}',
  refreshBtn: 'Actualizar',
  refreshOrdersA11y: 'Actualizar tus pedidos',
  syncedToast: 'Tus pedidos están al día',
  syncMissedToast: 'No se pudo acceder a tus pedidos. Inténtalo de nuevo',
  completed: 'Completado',
  pending: 'Sin completar',
  receiptHeader: 'Recibo',
  productLabel: 'Artículo',
  orderIdLabel: 'Número de pedido',
  tradeNoLabel: 'Número de transacción',
  channelLabel: 'Pagado con',
  settledAtLabel: 'Fecha',
  entitlementLabel: 'Estado',
  verifiedGranted: 'Pagado y añadido',
  doneBtn: 'Listo',
  copiedToast: '{label}: copiado',
  emptyTitle: 'Aún no hay compras',
  emptyBody: 'Aquí verás tus compras con su número de pedido.',
};
