/*
 * Supplies the Russian wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * Colons keep {count} and {label} outside the grammar: no plural form has to be picked and the
 * label needs no case ending.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Обновляем…',
  countReceipts: 'Заказы: {count}',
  refreshBtn: 'Обновить',
  refreshOrdersA11y: 'Обновить заказы',
  syncedToast: 'Заказы актуальны',
  syncMissedToast: 'Не удалось получить заказы. Попробуйте ещё раз',
  completed: 'Завершён',
  pending: 'Не завершён',
  receiptHeader: 'Чек',
  productLabel: 'Товар',
  orderIdLabel: 'Номер заказа',
  tradeNoLabel: 'Номер операции',
  channelLabel: 'Способ оплаты',
  settledAtLabel: 'Дата',
  entitlementLabel: 'Статус',
  verifiedGranted: 'Оплачено и начислено',
  doneBtn: 'Готово',
  copiedToast: 'Скопировано: {label}',
  emptyTitle: 'Покупок пока нет',
  emptyBody: 'Здесь появятся ваши покупки с номерами заказов.',
};
