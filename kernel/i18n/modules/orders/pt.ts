/*
 * Supplies the Portuguese wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * The colon in copiedToast spares 'copiado' from agreeing with the label, so feminine 'Data' and
 * masculine 'Número do pedido' both fit.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Atualizando…',
  countReceipts: 'Pedidos: {count}',
  refreshBtn: 'Atualizar',
  refreshOrdersA11y: 'Atualizar seus pedidos',
  syncedToast: 'Seus pedidos estão em dia',
  syncMissedToast: 'Não foi possível acessar seus pedidos. Tente de novo',
  completed: 'Concluído',
  pending: 'Não concluído',
  receiptHeader: 'Recibo',
  productLabel: 'Item',
  orderIdLabel: 'Número do pedido',
  tradeNoLabel: 'Número da transação',
  channelLabel: 'Pago com',
  settledAtLabel: 'Data',
  entitlementLabel: 'Situação',
  verifiedGranted: 'Pago e adicionado',
  doneBtn: 'Pronto',
  copiedToast: '{label}: copiado',
  emptyTitle: 'Nenhuma compra ainda',
  emptyBody: 'Suas compras aparecem aqui com o número do pedido.',
};
