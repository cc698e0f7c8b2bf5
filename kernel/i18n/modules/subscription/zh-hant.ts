/*
 * Supplies the Traditional Chinese subscription texts under the same keys as the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: '管理訂閱',
  manageHint: '在商店裡變更或取消',
  manageFailed: '這台裝置的商店裡沒有你的訂閱，請在購買的地方管理',
  manageFailedCopied: '商店沒有開啟，網址已複製，請在瀏覽器中開啟',
  // The space before the address separates it from the Chinese text.
  manageFailedAt: (address: string) => `商店沒有開啟，請前往 ${address}`,
  cancelFirst: '先取消訂閱',
  deleteKeepsSubscription: '刪除帳號不會結束商店裡的訂閱。請先在商店取消，否則會繼續扣款。',
};
